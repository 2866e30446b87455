/*
 * Checks what the account keeps between runs: the list of longest survivals, the first language,
 * coins, things and skill levels. The tests call the account directly and read its state back,
 * without a server answer in between. WithGame supplies the game behind Current.
 */
namespace KeepTheLamp.Tests.State.Account;

public sealed class AccountTests : WithGame
{
    [Test]
    public void The_ten_longest_survivals_are_kept()
    {
        // Eleven days are one more than the list holds, so day 1 drops out; the later entry of one
        // day doesn't get in either. What remains runs from 11 down to 2.
        for (var day = 1; day <= 11; day++) Current.Account.AddRank("day " + day, day);
        Current.Account.AddRank("too short", 1);
        Assert.That(Current.Account.rankList.Select(rank => rank.time), Is.EqualTo(Enumerable.Range(2, 10).Reverse()));
    }

    [TestCase(SystemLanguage.ChineseTraditional, ExpectedResult = "ZH_CN")]
    [TestCase(SystemLanguage.Other, ExpectedResult = "EN_US")]
    public string First_language(SystemLanguage device)
    {
        // App.Language is static and outlives the test, so it is put back before the result is
        // returned.
        var before = App.Language;
        App.Language = device;
        var language = new AppVo().language;
        App.Language = before;
        return language;
    }

    [Test]
    public void Money_goes_into_the_purse_and_things_into_the_bag()
    {
        Current.Account.AddItemByVo(new ItemVo { metaID = GlobalConfig.COINS_META_ID, num = 50 });
        Current.Account.AddItemByVo(new ItemVo { metaID = Goods.Grenade, num = 2 });
        Current.Account.AddItemNum(1, Goods.Grenade);
        Assert.That((Current.Account.coins, Current.Account.GetItemVoNum(Goods.Grenade)), Is.EqualTo((50, 3)));

        // Taking all three removes the entry itself. The empty list also shows that the coins
        // never became an entry.
        Current.Account.SubItemNum(3, Goods.Grenade);
        Assert.That(Current.Account.outGameItemVoList, Is.Empty);
    }

    [Test]
    public void Everybody_has_the_first_skill_and_nobody_more_of_it()
    {
        using var log = new HeardLog();
        // This skill is at level 1 already, so the request leaves it there and logs the one
        // expected error; the next skill rises to 1 without any.
        Current.Account.LevelUpSkill(SkillIds.StillBreathing);
        Current.Account.LevelUpSkill(SkillIds.CleanPlate);
        Assert.That(Current.Account.GetSkillNowLevel(SkillIds.StillBreathing), Is.EqualTo(1));
        Assert.That(Current.Account.GetSkillNowLevel(SkillIds.CleanPlate), Is.EqualTo(1));
        Assert.That(log.Errors, Is.EqualTo(new[] { "The first skill has only one level (eA45OruWKg)." }));
    }
}
