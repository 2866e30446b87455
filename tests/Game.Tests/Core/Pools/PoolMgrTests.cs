/*
 * Tests how PoolMgr lends out copies of a template and takes them back. A returned object waits
 * inactive below PoolGo until GetObject hands it out again with a new place, parent and scale.
 * Begin builds a small content folder and a game for each test, and Take borrows one object from
 * the pool of the shared template.
 */
namespace KeepTheLamp.Tests.Core.Pools;

public sealed class PoolMgrTests
{
    /// <summary>
    /// Notes the position at the moment of waking, which shows whether the pool moves an object
    /// before it activates it.
    /// </summary>
    private sealed class Sleeper : Component
    {
        public Vector2 wokeAt;

        protected override void OnActive() => wokeAt = Transform.Position;
    }

    private ContentFixture content;
    private TestGame game;
    private ObjectTemplate shell;

    [SetUp]
    public void Begin()
    {
        content = new ContentFixture(("Fx/Shell.xml", """<Object name="Brass"/>"""));
        game = new TestGame();
        // The template comes out of the fixture's content, so the fixture has to be made before
        // this call.
        shell = Resources.Load<ObjectTemplate>("Fx/Shell")!;
    }

    [TearDown]
    public void End()
    {
        game.Dispose();
        content.Dispose();
    }

    [Test]
    public void What_was_given_back_is_handed_out_again_where_it_is_wanted()
    {
        var gun = new SceneObject("Gun");
        var first = Take(Vector2.Zero);
        var second = Take(Vector2.Zero);
        // The first one is still lent out, so the pool has to make another.
        Assert.That(second, Is.Not.SameAs(first));

        // The odd scale is there to be undone: the last assertion expects it back at one.
        first.Transform.LocalScale = new Vector2(3, 3);
        PoolMgr.Instance.ReuseObject(first);
        Assert.That((first.IsActive, first.Parent), Is.EqualTo((false, PoolMgr.Instance.PoolGo)));

        var again = PoolMgr.Instance.GetObject(shell, new Vector2(1, 2), gun)!;
        Assert.That(again, Is.SameAs(first));
        Assert.That((again.IsActive, again.Parent, again.Transform.LocalPosition, again.Transform.LocalScale),
            Is.EqualTo((true, gun, new Vector2(1, 2), Vector2.One)));
    }

    [Test]
    public void Both_new_and_used_ones_wake_where_they_are_wanted()
    {
        // Added to the template's root before the first copy is made, so that each copy brings its
        // own Sleeper.
        shell.Root.AddComponent<Sleeper>();
        var first = Take(new Vector2(3, -50));
        Assert.That(first.GetComponent<Sleeper>()!.wokeAt, Is.EqualTo(new Vector2(3, -50)));

        PoolMgr.Instance.ReuseObject(first);
        // Another position than the first time, so a value left over from the first waking can't
        // pass.
        Assert.That(Take(new Vector2(4, -50)).GetComponent<Sleeper>()!.wokeAt, Is.EqualTo(new Vector2(4, -50)));
    }

    [Test]
    public void One_with_a_new_name_goes_to_the_pool_of_that_name()
    {
        var renamed = Take(Vector2.Zero);
        renamed.Name = "Casing";
        PoolMgr.Instance.ReuseObject(renamed);

        // The name at the time of return decides on the pool. The renamed object is missing from
        // the template's pool and turns up in the one called "Casing".
        Assert.That(Take(Vector2.Zero), Is.Not.SameAs(renamed));
        Assert.That(PoolMgr.Instance.GetObjectPool("Casing")!.GetObj(), Is.SameAs(renamed));
    }

    /// <summary>
    /// The two flags give four runs: the object itself or its holder is destroyed, and the next
    /// Take comes in the same frame or one frame later.
    /// </summary>
    [Test]
    public void One_that_somebody_destroyed_is_never_handed_out([Values] bool inThisFrame, [Values] bool withItsHolder)
    {
        var lost = Take(Vector2.Zero);
        PoolMgr.Instance.ReuseObject(lost);
        (withItsHolder ? PoolMgr.Instance.PoolGo : lost).Destroy();
        if (!inThisFrame) game.Step();

        var taken = Take(Vector2.Zero);
        // Gives a destruction that is still due the time to happen. An object handed out although
        // it was already marked would be gone by the assertion.
        game.Step();

        Assert.That(taken != null && taken.IsActive);
    }

    [Test]
    public void Idle_ones_go_with_their_scene()
    {
        PoolMgr.Instance.ReuseObject(Take(Vector2.Zero));
        var holder = PoolMgr.Instance.PoolGo;

        game.GoElsewhere();

        // Compared with == because the variable still refers to the old holder; it is the operator
        // that tells that the holder was destroyed, which Is.Null would not.
        Assert.That(holder == null, Is.True);
        Assert.That(Take(Vector2.Zero).Parent!.Name, Is.EqualTo("PoolGo"));
    }

    private SceneObject Take(Vector2 position) => PoolMgr.Instance.GetObject(shell, position)!;
}
