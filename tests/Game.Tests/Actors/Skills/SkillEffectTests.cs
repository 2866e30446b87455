using System.Globalization;
using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Actors;

/// <summary>Each skill does as much as the number in its description says.</summary>
public sealed class SkillEffectTests : LoggedInTest
{
    private const int Level = 15, Tries = 4000;

    private static PlayerProperty Vitals => Yard.Player.property;

    /// <returns>The numbers in the skill's description.</returns>
    public static float[] Own(string id, int level)
    {
        SkillDataMgr.Instance.OnSkillDataListRet(new() { SkillInfo = { new Pb.SkillInfo { SkillID = id, Level = level } } });
        var numbers = Regex.Matches(NewSkillConfig.Instance.GetSkillDesc(id, level), @"\d+(\.\d)?");
        return [.. numbers.Select(number => float.Parse(number.Value, CultureInfo.InvariantCulture))];
    }

    [TestCase("Skill02", 1.1f)]
    [TestCase("Skill03", 0)]
    [TestCase("Skill05", 0)]
    [TestCase("Skill06", 0)]
    [TestCase("Skill07", 0)]
    [TestCase("Skill08", 0)]
    [TestCase("Skill09", 4)]
    [TestCase("HSkill05", 0.5f)]
    public void A_skill_adds_what_it_says(string id, float give)
    {
        var yard = new Yard(game);
        game.OnDay(21);
        yard.Arm(Goods.Axe);
        var without = Measure(id);
        var promised = Own(id, Level)[0];

        Assert.That(Measure(id) - without, Is.Positive.And.EqualTo(promised).Within(give));
    }

    [Test]
    public void Long_fingers_find_more_as_often_as_they_say()
    {
        game.NewRun().OnDay(21);
        var promised = Own("Skill04", Level)[0];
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
        Own("Skill03", Level);
        Assert.That(Vitals.maxBlood - blood, Is.EqualTo(30));

        game.OnDay(6);
        Assert.That(Vitals.maxBlood - blood, Is.EqualTo(60));
    }

    [TestCase("Z001", ExpectedResult = 0)]
    [TestCase("B002", ExpectedResult = 1)]
    public int The_smell_is_caught_from_the_Dustman(string attacker)
    {
        _ = new Yard(game);
        Yard.Hero.OnReceiveHitInfo(new HitInfoData { attackValue = 1, attacker = CorridorTest.Put(attacker, 15).SceneObject });
        game.WaitForServer();
        return SkillDataMgr.Instance.GetSkillLvByDayLock("HSkill02");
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
        return SkillDataMgr.Instance.GetSkillLvByDayLock("HSkill05");
    }

    private float Measure(string id) => id switch
    {
        "Skill02" => Eat(),
        "Skill03" => Vitals.maxBlood,
        "Skill05" => Current.Run.GetDoubelGainPercent(Goods.Axe),
        "Skill06" => Current.Run.GetDoubelGainPercent(Goods.Bread),
        "Skill07" => Vitals.maxHungry,
        "Skill08" => Vitals.maxEnergy,
        "Skill09" => CriticalHits(),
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
