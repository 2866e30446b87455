using System.Globalization;
using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Actors.Skills;

/// <summary>Each skill does as much as the number in its description says.</summary>
public sealed class SkillEffectTests : LoggedInTest
{
    private const int Level = 15, Tries = 4000;

    private static PlayerProperty Vitals => Yard.Player.property;

    /// <summary>Gives the hero a skill at a level.</summary>
    /// <returns>The numbers in its description.</returns>
    public static float[] Learn(string id, int level)
    {
        SkillDataMgr.Instance.OnSkillDataListRet(new() { SkillInfo = { new Pb.SkillInfo { SkillID = id, Level = level } } });
        var numbers = Regex.Matches(NewSkillConfig.Instance.GetSkillDesc(id, level), @"\d+(\.\d)?");
        return [.. numbers.Select(number => float.Parse(number.Value, CultureInfo.InvariantCulture))];
    }

    [TestCase(SkillIds.CleanPlate, 1.1f)]
    [TestCase(SkillIds.ThickSkin, 0)]
    [TestCase(SkillIds.MeasureTwice, 0)]
    [TestCase(SkillIds.BigPot, 0)]
    [TestCase(SkillIds.SecondStomach, 0)]
    [TestCase(SkillIds.NightShift, 0)]
    [TestCase(SkillIds.GoodAim, 4)]
    [TestCase(SkillIds.StairLegs, 0.5f)]
    public void A_skill_adds_what_it_says(string id, float tolerance)
    {
        var yard = new Yard(game);
        game.OnDay(21);
        yard.Arm(Goods.Axe);
        var without = Measure(id);
        var promised = Learn(id, Level)[0];

        Assert.That(Measure(id) - without, Is.Positive.And.EqualTo(promised).Within(tolerance));
    }

    [Test]
    public void Long_fingers_find_more_as_often_as_they_say()
    {
        game.NewRun().OnDay(21);
        var promised = Learn(SkillIds.LongFingers, Level)[0];
        game.EnterEmptyRoom();
        var chests = Current.Building!.allPassiveCreateStuffList;
        chests.Clear();
        for (var chest = 0; chest < 300; chest++)
            Resources.Load<ObjectTemplate>("Prefab/Rooms/Common/Chests/Crate")!.Copy(null, new Vector2(chest, 0));
        game.Step(0.1f);

        Assert.That(100 * chests.OfType<ChestVo>().Average(chest => chest.isExtraGainChest ? 1 : 0), Is.EqualTo(promised).Within(9));
    }

    [Test]
    public void What_was_learned_in_an_earlier_life_comes_back_with_the_days()
    {
        game.NewRun().OnDay(5);
        var blood = Vitals.maxBlood;
        Learn(SkillIds.ThickSkin, Level);
        Assert.That(Vitals.maxBlood - blood, Is.EqualTo(30));

        game.OnDay(6);
        Assert.That(Vitals.maxBlood - blood, Is.EqualTo(60));
    }

    [TestCase(ActorIds.Neighbour, ExpectedResult = 0)]
    [TestCase(ActorIds.Dustman, ExpectedResult = 1)]
    public int The_smell_is_caught_from_the_Dustman(string attacker)
    {
        _ = new Yard(game);
        Yard.Hero.OnReceiveHitInfo(new HitInfoData { attackValue = 1, attacker = CorridorTest.Put(attacker, 15).SceneObject });
        game.WaitForServer();
        return SkillDataMgr.Instance.GetSkillLvByDayLock(SkillIds.OneOfThem);
    }

    [TestCase(7, ExpectedResult = 0)]
    [TestCase(8, ExpectedResult = 1)]
    public int Stair_legs_are_earned_by_searching_buildings(int searched)
    {
        game.NewRun();
        var city = Current.Map.allBuildingVoList;
        city.ForEach(building => building.discoveredRate = 0);
        foreach (var building in city.Take(searched))
        {
            building.allPassiveCreateStuffList.Add(new ChestVo { isRemoved = true });
            building.CalculateDiscoveredRate();
        }
        game.WaitForServer();
        return SkillDataMgr.Instance.GetSkillLvByDayLock(SkillIds.StairLegs);
    }

    private float Measure(string id) => id switch
    {
        SkillIds.CleanPlate => Eat(),
        SkillIds.ThickSkin => Vitals.maxBlood,
        SkillIds.MeasureTwice => Current.Run.GetDoubelGainPercent(Goods.Axe),
        SkillIds.BigPot => Current.Run.GetDoubelGainPercent(Goods.Bread),
        SkillIds.SecondStomach => Vitals.maxHungry,
        SkillIds.NightShift => Vitals.maxEnergy,
        SkillIds.GoodAim => CriticalHits(),
        _ => 100 * Yard.Hero.speedMultiple,
    };

    /// <returns>How much one meal fills the hero, in percent.</returns>
    private static float Eat()
    {
        const int meal = 100;
        Vitals.currentHungry = 0;
        PlayerVoHanlder.ChangePlayerPropertyByEffect(ITEM_EFFECT_TYPE.FOOD, meal);
        return 100f * Vitals.currentHungry / meal;
    }

    private float CriticalHits()
    {
        game.Press(Key.Space);
        game.Step(0.05f);
        var hits = Enumerable.Range(0, Tries).Select(_ => Yard.Hero.Weapon.GetHitInfoData()).Where(hit => !hit.IsMiss).ToList();
        game.Step(2);
        return 100f * hits.Count(hit => hit.isCriticalHit) / hits.Count;
    }
}
