/*
 * Checks the hero of the fights: damage, death and revival, weapons carried, clothes worn and
 * meals eaten. HeroMgr takes the blows and the changes of equipment, and HeroData holds the
 * resulting numbers. LogIn fills that data from a level 1 answer before each test, so the tests
 * set only what differs.
 */
using Pb;

namespace KeepTheLamp.Tests.State.Hero;

public sealed class HeroTests : WithGame
{
    private static HeroMgr Mgr => HeroMgr.Instance;

    private static HeroData Hero => Mgr.HeroDataInfo;

    [SetUp]
    public void LogIn() => Hero.InitServerData(new HeroAttributeResponse { Level = 1 });

    /// <summary>
    /// Defence above the attack would give -30, but a blow takes at least 1. In the second case
    /// (120 - 20) * (1 - 0.25) gives 75.
    /// </summary>
    [TestCase(50, 80, 0f, ExpectedResult = 1, TestName = "Every blow does something")]
    [TestCase(120, 20, 0.25f, ExpectedResult = 75)]
    public int Damage(int attack, int defence, float reduction)
    {
        (Hero.maxHp, Hero.defend, Hero.ERA) = (1000, defence, reduction);
        // Must follow the new maximum, because the damage is counted as what is missing from 1000.
        Hero.ResetData();
        return 1000 - Mgr.EnemyAttack(attack);
    }

    [Test]
    public void The_last_blow_ends_the_fight_and_a_revival_gives_a_moment_of_peace()
    {
        TestGame.StandIn(UIPath.Path["ReviveUI"]);
        Hero.defend = 0;
        Hero.Hp = 10;

        // The tuple is evaluated from left to right, so the flag and the attack are read after the
        // blow has landed.
        Assert.That((Mgr.EnemyAttack(10), GlobalConfig.JustLost, Hero.Attack), Is.EqualTo((0, true, 0)));
        Assert.That(UIMgr.Instance.CheckUIIsOpen("ReviveUI"), Is.True);
        // Cleared by hand, so that a second defeat would show.
        GlobalConfig.JustLost = false;
        Assert.That((Mgr.EnemyAttack(10), GlobalConfig.JustLost), Is.EqualTo((0, false)), "nobody dies twice");

        Mgr.Revive();
        Assert.That(Mgr.EnemyAttack(10), Is.EqualTo(Hero.maxHp));
        // Ends the peace after the revival; the same blow that took nothing now takes its 10.
        GameVariable.InvincibleTime = 0;
        Assert.That(Mgr.EnemyAttack(10), Is.EqualTo(Hero.maxHp - 10));
    }

    [Test]
    public void Three_weapons_are_carried_and_a_fourth_only_in_exchange()
    {
        // The bag owns weapons 2 to 6. Of the five listed next, 5 comes after the three places are
        // full and 999 isn't owned.
        BagMgr.Instance.InitData(
            new BagResponse { WeaponList = { Enumerable.Range(2, 5).Select(id => new Pb.BagEquip { Id = id, Count = 1 }) } });
        Mgr.InitHeroInfoData(new HeroInfoResponse { WeaponList = { 2, 3, 4, 5, 999 } });
        Assert.That(Mgr.GetWeaponList().Keys, Is.EquivalentTo(new[] { 2, 3, 4 }));

        Mgr.UpdateWeaponList(6, 3);
        Assert.That(Mgr.GetWeaponList().Keys, Is.EquivalentTo(new[] { 2, 4, 6 }));
    }

    [Test]
    public void Clothes_count_as_the_table_says()
    {
        var coat = Array.Find(EquipConfig.Instance.equipment, row => row is { Type: EquipType.Clothes, DEF: > 0 })!;
        BagMgr.Instance.InitData(new BagResponse { EquipList = { new Pb.BagEquip { Id = coat.ID, Count = 1, Star = 2, Intensify = 4 } } });
        var (defence, health) = (Hero.defend, Hero.maxHp);
        Mgr.UpdateEquipList(coat.ID);

        // Both factors start at 1 for a plain coat. Health is multiplied by both, defence by the
        // strengthening alone.
        var (stars, strengthening) = (coat.G_star * 2 + 1, coat.G_up * 4 + 1);
        Assert.That(Hero.defend - defence, Is.EqualTo(Utile.RoundToInt(strengthening * coat.DEF)), "stars don't make a coat thicker");
        Assert.That(Hero.maxHp - health, Is.EqualTo(Utile.RoundToInt(stars * strengthening * coat.HP)));
    }

    [Test]
    public void What_he_has_eaten_lasts_its_time_whatever_he_puts_on()
    {
        var attack = Hero.attack;
        var stew = new UpAtrributeData(UpAtrributeData.Attack, 12, leftTime: 1);
        Hero.Add(stew, 1);
        Mgr.AddAttributeList(stew);
        // Counts the equipment anew, which must not wipe out the 12 from the stew.
        Hero.UpdateEquip();
        Assert.That(Hero.attack, Is.EqualTo(attack + 12));

        // Three half seconds make 1.5, which is past the one second that the stew lasts.
        for (var i = 0; i < 3; i++)
        {
            World.Step(0.5f);
            Mgr.Update();
        }
        Assert.That(Hero.attack, Is.EqualTo(attack));
    }
}
