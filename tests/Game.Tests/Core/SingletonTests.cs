/*
 * Tests the two kinds of singletons, the plain Singleton and the SingletonComponent that lives on
 * a scene object. Clerk and Watchman are the smallest classes that show their rules: when the
 * instance is made or adopted, how often Init runs, and what survives a change of scene or
 * World.Reset.
 */
namespace KeepTheLamp.Tests.Core;

public sealed class Clerk : Singleton<Clerk>
{
    /// <summary>
    /// The initializer runs while the first Clerk is being made, so Instance is asked for before
    /// there is one. It has to answer null instead of making a second Clerk.
    /// </summary>
    public readonly Clerk SeenWhileMade = Instance;
}

public sealed class Watchman : SingletonComponent<Watchman>
{
    public int Inits;

    protected override void Init() => Inits++;
}

public sealed class SingletonTests : PlayedTest
{
    [Test]
    public void One_that_asks_for_itself_while_it_is_made_is_not_made_twice()
    {
        Assert.That(Clerk.Instance.SeenWhileMade, Is.Null);
        Assert.That(Clerk.Instance, Is.SameAs(Clerk.Instance));
    }

    [Test]
    public void An_emptied_world_has_new_ones()
    {
        var before = Clerk.Instance;
        // Both values differ from those at the start, so the assertions show that the reset
        // reaches static game state as well as singletons.
        GameVariable.LiveAttributes[1] = 7;
        GameVariable.IsAttackFinish = false;

        World.Reset();

        Assert.That(Clerk.Instance, Is.Not.SameAs(before));
        Assert.That(GameVariable.LiveAttributes, Is.EqualTo(new int[3]));
        Assert.That(GameVariable.IsAttackFinish, Is.True);
    }

    [Test]
    public void One_is_made_where_no_scene_brings_it_and_stays_when_the_scene_goes()
    {
        // No scene object carries a Watchman here. Asking makes one, on an object named after the
        // class.
        var watchman = Watchman.Instance;
        game.GoElsewhere();

        Assert.That(Watchman.Instance, Is.SameAs(watchman));
        Assert.That((watchman.SceneObject.Name, watchman.Inits), Is.EqualTo(("Watchman", 1)));
    }

    [Test]
    public void The_first_of_a_scene_is_adopted_and_found_again_when_another_one_goes()
    {
        var first = new SceneObject("Gate").AddComponent<Watchman>();
        var second = new SceneObject("Yard").AddComponent<Watchman>();
        Assert.That(Watchman.Instance, Is.SameAs(first));
        // Init runs for the adopted one only.
        Assert.That(second.Inits, Is.Zero);

        second.SceneObject.Destroy();
        game.Step();

        // The end of any Watchman, even of one that wasn't the instance, leaves IsCreate false.
        // The next call of Instance must then find the first again instead of making a third.
        Assert.That(Watchman.IsCreate, Is.False);
        Assert.That(Watchman.Instance, Is.SameAs(first));
        game.GoElsewhere();
        Assert.That(Watchman.Instance, Is.SameAs(first), "once it was asked for, it outlives its scene");
    }
}
