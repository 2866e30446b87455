/*
 * Checks the player's own values: blood, hunger, stamina, weight limit and speed. PlayerProperty
 * keeps each current value between zero and its maximum and sends a notice when something changes.
 * Cards, clothes and skills alter the result from outside, so the tests set those up first. The
 * last tests check the maximums that come out of a restart or a fresh calculation.
 */
using Pb;

namespace KeepTheLamp.Tests.State.Player;

public sealed class PropertyTests : WithGame
{
    private static PlayerProperty Property => Player.property;

    [Test]
    public void Values_stay_between_nothing_and_their_most()
    {
        (Property.currentBlood, Property.maxBlood, Property.currentHungry) = (50, 100, 120);
        // The sign is ignored, so -30 heals 30. The next 70 would make 150 and stop at 100.
        Property.AddBlood(-30);
        Assert.That(Property.currentBlood, Is.EqualTo(80));
        Property.AddBlood(70);
        Assert.That(Property.currentBlood, Is.EqualTo(100));

        var told = Heard(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE, () =>
        {
            Property.SubHungry(500);
            // Hunger is at zero already, so this changes nothing and sends no second notice.
            Property.SubHungry(1);
        });
        Assert.That((Property.currentHungry, told), Is.EqualTo((0, 1)));
    }

    [Test]
    public void A_lower_limit_takes_and_a_higher_one_gives_nothing()
    {
        (Property.currentBlood, Property.maxBlood) = (95, 120);
        // The limit falls below the current 95 and takes it along. Raising the limit later leaves
        // the blood at 80.
        Property.SetMaxBlood(80);
        Assert.That((Property.currentBlood, Property.maxBlood), Is.EqualTo((80, 80)));
        Property.SetMaxBlood(150);
        Assert.That((Property.currentBlood, Property.maxBlood), Is.EqualTo((80, 150)));
    }

    /// <summary>
    /// Walking shoes save 15 percent: 8.5 of 10, rounded up to 9. Boots bring it down to 7, whether
    /// they end at 5 or at -1, and 0 means no card.
    /// </summary>
    [TestCase(0, 0, ExpectedResult = 10, TestName = "Without a card work takes all it takes")]
    [TestCase(30, 0, ExpectedResult = 9, TestName = "8.5 with walking shoes, and halves go up")]
    [TestCase(30, -1, ExpectedResult = 7, TestName = "A card for ever counts like any other")]
    [TestCase(30, 5, ExpectedResult = 7, TestName = "The better card counts")]
    public int Stamina_that_work_takes(int walkingShoes, int boots)
    {
        AdventureVIPMgr.Instance.OnCardTimeRet(new OldGetCardTimeResponse { ZCardEnd = walkingShoes, WCardEnd = boots });
        var before = Property.currentEnergy;
        Property.SubEnergy(10);
        return before - Property.currentEnergy;
    }

    [Test]
    public void Exhaustion_lasts_as_long_as_there_is_no_stamina()
    {
        Property.SubEnergy(5000);
        // Taking from nothing must not add the exhaustion a second time; a single point of stamina
        // ends it.
        Property.SubEnergy(1);
        Assert.That(Player.buffVoList.Count(buff => buff.buffID == GlobalConfig.BUFF_ID_NO_ENERGY), Is.EqualTo(1));

        Property.AddEnergy(1);
        Assert.That(Player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY), Is.False);
    }

    [TestCase(0, ExpectedResult = "300 200")]
    [TestCase(1, ExpectedResult = "280 200")]
    [TestCase(2, ExpectedResult = "380 220")]
    public string Somebody_from_weaker_days_catches_up(int hero)
    {
        Run.playerCharacterType = hero;
        (Property.baseMaxBlood, Property.maxBlood, Property.baseMaxWeight, Property.maxWeight) = (100, 100, 90, 90);
        // The restart lifts the old limits of 100 and 90 to what the chosen hero has today.
        game.Restart();
        return $"{Property.maxBlood} {Property.maxWeight}";
    }

    [Test]
    public void Clothes_and_skills_add_to_what_she_is()
    {
        SkillDataMgr.Instance.OnSkillDataListRet(
            new SkillDataResponse { SkillInfo = { new SkillInfo { SkillID = SkillIds.CleanPlate, Level = 1 } } });
        // Read after the skill arrives, so the expected blood includes its effect. The helmet adds
        // 70 blood and the bag 40 to the weight limit.
        var skill = SkillDataMgr.Instance.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_MORE_BLOOD);
        var (blood, weight) = (Property.baseMaxBlood + (int)skill, Property.baseMaxWeight);
        PutOn(Carry(Goods.Helmet), Player.equipmentList, 0);
        PutOn(Carry(Goods.ShoppingBag), Player.equipmentList, 2);
        PlayerVoHanlder.RecalcuatePlayerBasicProperty();

        Assert.That((Property.maxBlood, Property.maxWeight, Property.speedMultiple), Is.EqualTo((blood + 70, weight + 40, -3f)));
    }
}
