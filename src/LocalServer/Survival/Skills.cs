/*
 * Stores the level of each skill and sells new skills and higher levels for diamonds or coins.
 * Learn handles several skills in one request, all brought to the same level, and checks every one
 * with CheckNext before it takes the money, so that a refusal changes nothing.
 */
using Pb;
using static KeepTheLamp.SkillBuyType;

namespace KeepTheLamp.LocalServer;

/// <summary>The skills of the survival game that the player has been taught or has earned.</summary>
internal sealed class Skills : Topic
{
    /// <summary>Everybody begins with the first skill, survival.</summary>
    public Dictionary<string, int> levels = new() { [GlobalConfig.DEFAULT_SKILL_META_ID] = 1 };

    [Answers(GameConst.SkillDataRequest)]
    private SkillDataResponse Show(SkillDataRequest _) =>
        new() { SkillInfo = { levels.Select(skill => new SkillInfo { SkillID = skill.Key, Level = skill.Value }) } };

    [Answers(GameConst.SkillUpgradeRequest)]
    private SkillUpgradeResponse Learn(SkillUpgradeRequest request)
    {
        // A skill that is named twice is charged once. An unknown one refuses the whole request.
        var skills = request.SkillID.Distinct()
            .Select(id => NewSkillConfig.Instance.GetSkillInfoById(id) ?? throw new Refusal(ServerError.NotForSale))
            .ToList();
        var buyType = (SkillBuyType)request.BuyType;
        var isRaise = buyType is RaiseForDiamonds or RaiseForCoins;
        var level = isRaise ? request.SkillLv + 1 : 1;
        foreach (var skill in skills) CheckNext(skill, level);

        // Skills that aren't taught can be noted for free, but only if none in the request is a
        // taught one. Otherwise the price comes from the table, whatever MoneyValue says.
        var isPresent = buyType == LearnForDiamonds && request.MoneyValue == 0 && skills.All(skill => !skill.IsTaught);
        var money = buyType is RaiseForDiamonds or LearnForDiamonds ? MoneyKind.Diamonds : MoneyKind.Coins;
        var price = isPresent ? 0 : skills.Sum(skill => NewSkillConfig.Instance.GetUpgradeCostByID(skill.ID, level, (short)money));
        The<Purse>().Pay(money, price);
        foreach (var skill in skills) levels[skill.ID] = level;
        return new SkillUpgradeResponse { SkillID = { request.SkillID }, SkillLv = level, BuyType = request.BuyType, MoneyValue = price };
    }

    /// <summary>
    /// Only the next level passes. With level 2 known, 3 is accepted, 2 is already owned and 4
    /// skips one.
    /// </summary>
    private void CheckNext(NewSkillInfo skill, int level)
    {
        var known = levels.GetValueOrDefault(skill.ID);
        if (level > skill.maxLv) throw new Refusal(ServerError.HighestLevel);
        if (level <= known) throw new Refusal(ServerError.AlreadyOwned);
        if (level > known + 1) throw new Refusal(ServerError.SkillLevelSkipped);
    }
}
