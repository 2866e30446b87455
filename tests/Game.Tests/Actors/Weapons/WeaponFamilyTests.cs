namespace KeepTheLamp.Tests.Actors.Weapons;

/// <summary>What each kind of weapon of the story mode does besides hurting.</summary>
public sealed class WeaponFamilyTests : LoggedInTest
{
    private const int ChairLeg = 2, Mop = 4, Extinguisher = 5, TarBrush = 9, Shotgun = 10, Torch = 17, Rifle = 18, PrizeGiving = 26;
    private const int LetterOpener = 3, LabelGun = 11, Pistol = 12, RivetGun = 29;

    private Yard yard;

    [SetUp]
    public void Begin() => yard = new Yard(game, mode: GlobalConfig.MODE_STORY);

    [TestCase(ChairLeg, ExpectedResult = 1)]
    [TestCase(Mop, ExpectedResult = 3)]
    [TestCase(Shotgun, ExpectedResult = 2)]
    [TestCase(PrizeGiving, ExpectedResult = 3)]
    public int So_many_in_a_row_feel_one_attack(int weapon)
    {
        ZombieObjectHolder[] row = [yard.Put(1.5f), yard.Put(2.6f), yard.Put(3.7f)];
        Attack(weapon, row[0]);
        return row.Count(zombie => Lost(zombie) > 0);
    }

    [TestCase(ChairLeg, false, false)]
    [TestCase(TarBrush, true, false)]
    [TestCase(Torch, false, true)]
    public void What_a_blow_leaves_behind(int weapon, bool slows, bool goesOnHurting)
    {
        var zombie = yard.Put(1.5f);
        Attack(weapon, zombie);
        var (isSlow, lost) = (zombie.SlowTick > 0, Lost(zombie));
        game.Step(seconds: 2);
        Assert.That((isSlow, Lost(zombie) > lost), Is.EqualTo((slows, goesOnHurting)));
    }

    [TestCase(ChairLeg, ExpectedResult = false)]
    [TestCase(Extinguisher, ExpectedResult = true)]
    [TestCase(Rifle, ExpectedResult = true)]
    public bool Weight_and_patience_get_past_a_shield(int weapon)
    {
        var constable = yard.Put(1.5f, kind: ActorIds.Constable);
        Take(weapon);
        constable.IsMoveActorBySpeed = true;
        constable.OnReceiveHitInfo(Yard.Hero.Weapon.GetHitInfoData());
        return Lost(constable) >= Current.Hero.Attack;
    }

    [TestCase(ChairLeg, 8, 10)]
    [TestCase(LetterOpener, 13, 16)]
    [TestCase(Extinguisher, 5, 6)]
    [TestCase(Rifle, 3, 3)]
    public void So_many_attacks_fit_into_six_seconds(int weapon, int least, int most)
    {
        var zombie = yard.Put(1.2f);
        Take(weapon);
        var before = EquipMgr.Instance.GetCurWeaponLeftUseTime();
        for (var end = Time.Now + 6; Time.Now < end; game.Step()) game.Press(Key.Space);
        Assert.That(before - EquipMgr.Instance.GetCurWeaponLeftUseTime(), Is.InRange(least, most));
        Assert.That(Lost(zombie), Is.Positive);
    }

    [Test]
    public void Blows_at_the_air_wear_nothing()
    {
        Take(ChairLeg);
        var before = EquipMgr.Instance.GetCurWeaponLeftUseTime();
        game.Hold(Key.Space);
        game.Step(seconds: 3);
        Assert.That(EquipMgr.Instance.GetCurWeaponLeftUseTime(), Is.EqualTo(before));
    }

    [TestCase(Pistol, 1, 1)]
    [TestCase(LabelGun, 10, 13)]
    [TestCase(RivetGun, 10, 13)]
    public void Only_a_chatty_gun_fires_on_while_the_button_is_held(int weapon, int least, int most)
    {
        yard.Put(4);
        Take(weapon);
        var before = EquipMgr.Instance.GetCurWeaponLeftUseTime();
        game.Hold(Key.Space);
        game.Step(seconds: 3);
        Assert.That(before - EquipMgr.Instance.GetCurWeaponLeftUseTime(), Is.InRange(least, most));
    }

    private static int Lost(ZombieObjectHolder zombie) => zombie.vo!.maxBlood - zombie.vo.blood;

    private void Take(int weapon)
    {
        BagMgr.Instance.InitData(new Pb.BagResponse { WeaponList = { new Pb.BagEquip { Id = weapon, Count = 1 } } });
        HeroMgr.Instance.WeaponId = weapon;
        Current.Hero.hitRate = 1;
        game.Step(seconds: 1);
    }

    private void Attack(int weapon, ZombieObjectHolder zombie)
    {
        Take(weapon);
        Yard.Hero.BrainBD.PushNewCommand(PlayerCommandArgBD.Attack(zombie.SceneObject), resumesLater: false);
        game.WaitUntil(() => Lost(zombie) > 0, "The hit");
    }
}
