using KeepTheLamp.Tests.Actors;
using KeepTheLamp.Tests.Actors.PowerSuit;
using KeepTheLamp.Tests.Actors.Weapons;

namespace KeepTheLamp.Tests.AudioFx;

public sealed class BlowTests : LoggedInTest
{
    /// <summary>It bursts, whether it hits or not.</summary>
    private const int RocketOfTheStory = 26;

    private const string Hands = GlobalConfig.WEAPON_HAND_META;

    private Yard yard;

    [Test]
    public void In_the_story_each_weapon_is_heard_when_it_hits_and_only_then()
    {
        yard = new Yard(game, mode: GlobalConfig.MODE_STORY);
        foreach (var id in WeaponConfig.Instance.weapon.Select(row => row.ID).Where(id => id != RocketOfTheStory))
        {
            BagMgr.Instance.InitData(new Pb.BagResponse { WeaponList = { new Pb.BagEquip { Id = id, Count = 1 } } });
            HeroMgr.Instance.WeaponId = id;
            game.Step(seconds: 1);
            AssertHeard($"Weapon {id}", chance => Current.Hero.hitRate = chance);
        }
    }

    [Test]
    public void In_the_survival_game_each_weapon_is_heard_when_it_hits_and_only_then()
    {
        yard = new Yard(game);
        foreach (var id in WeaponTests.SurvivalWeapons.Except([Goods.RocketLauncher]).Prepend(Hands))
        {
            if (id != Hands) yard.Arm(id);
            for (var (tries, hits) = (0, 0); hits == 0; tries++)
            {
                var (isHurt, isHeard) = Attack();
                Assert.That(isHeard, Is.EqualTo(isHurt), id);
                if (isHurt) hits++;
                Assert.That(tries, Is.LessThan(30), $"{id} never hits");
            }
        }
    }

    [Test]
    public void The_power_suits_are_heard_when_they_hit([Range(0, 2)] int hero)
    {
        yard = new Yard(game, hero);
        SuitBlowTests.PutOn(game, hero);
        Assert.That(Attack(), Is.EqualTo((true, true)));
    }

    private void AssertHeard(string weapon, Action<float> setChance)
    {
        setChance(1);
        Assert.That(Attack(), Is.EqualTo((true, true)), weapon);

        setChance(0);
        var (isHurt, isHeard) = Attack();
        Assert.That(isHeard, Is.EqualTo(isHurt), $"{weapon}, when it misses");
    }

    private (bool IsHurt, bool IsHeard) Attack()
    {
        using var ears = new Ears();
        var zombie = yard.Put(Yard.X + 1);
        Yard.Hero.BrainBD.PushNewCommand(PlayerCommandArgBD.Attack(zombie.SceneObject), resumesLater: false);
        game.Step(seconds: 1);
        var isHurt = zombie.vo!.blood < zombie.vo.maxBlood;
        zombie.SceneObject.Destroy();
        // The next weapon may not be drawn in the middle of a blow.
        game.Step(seconds: 1);
        return (isHurt, ears.Heard.Exists(name => name.StartsWith("Hit_", StringComparison.Ordinal)));
    }
}
