using System.Globalization;

namespace KeepTheLamp;

/// <summary>The skills of the survival game: those that are taught, those that are earned, and what a level costs.</summary>
public sealed class NewSkillConfig : TableReader<NewSkillConfig>
{
    public NewSkillInfo[] NewSkill = [];
    public NewSkillInfo[] HighSkill = [];
    public SkillCostInfo[] SkillCost = [];

    private Dictionary<NewSkillEffectType, NewSkillInfo> skillsByEffect = [];

    /// <summary>The skills that are taught, then those that are earned.</summary>
    public NewSkillInfo[] AllSkill { get; private set; } = [];

    private static SkillDataMgr Skills => SkillDataMgr.Instance;

    public void Initialize(string json)
    {
        Read("NewSkill", json);
        AllSkill = [.. NewSkill, .. HighSkill];
        skillsByEffect = AllSkill.ToDictionary(skill => skill.effectType);
    }

    public NewSkillInfo? GetSkillInfoById(string skillId) => Array.Find(AllSkill, skill => skill.ID == skillId);

    public NewSkillInfo? GetSkillInfoByEffectType(NewSkillEffectType effectType) => skillsByEffect.GetValueOrDefault(effectType);

    public SkillCostInfo? GetCostConfigByLv(int skillLv) =>
        SkillCost.At(skillLv - 1, "=======GetSkillCostInfoByLv=========", "  _skillLv", skillLv);

    /// <summary>The highest level that a skill can have on a day. Only the first city has such limits.</summary>
    public int GetSkillMaxLvOnDay(string skillMetaID, int day)
    {
        var skill = GetSkillInfoById(skillMetaID);
        if (skill == null) return 0;

        return RoundMgr.Instance.GetCurRoundID() >= 2 ? skill.maxLv : skill.MaxLevelOn(day);
    }

    /// <param name="payType"><see cref="MoneyType.Diamonds"/>; anything else pays with coins.</param>
    public int GetUpgradeCostByID(string skillMetaID, int targetLv, short payType)
    {
        var skill = GetSkillInfoById(skillMetaID);
        if (skill == null) return 0;

        var cost = GetCostConfigByLv(targetLv)!;
        return (skill.IsTaught, payType == MoneyType.Diamonds) switch
        {
            (true, true) => cost.diamondCost_1,
            (true, false) => cost.cupCost_1,
            (false, true) => cost.diamondCost_2,
            (false, false) => cost.cupCost_2,
        };
    }

    /// <summary>What the skill does at a level.</summary>
    public string GetSkillDesc(string skillMetaID, int skillLv)
    {
        var skill = GetSkillInfoById(skillMetaID)!;
        var level = Math.Max(1, skillLv);
        var first = Shown(Skills.GetSkillEffectValue_1(skill.ID, level), skill.descType1);
        if (skill.IsTaught) return Text(skill.ID + "_Desc", first);

        var second = Shown(Skills.GetSkillEffectValue_2(skill.ID, level), skill.descType2);
        return second == 0 ? Text(skill.desc1, first) : Text(skill.desc2, first, second);
    }

    /// <summary>What reaching a level adds to the level before.</summary>
    public string GetSkillUpgradeTxtByLv(string skillMetaID, int skillLv)
    {
        if (skillLv < 2) return Text("UpgradeTxt_0");

        var skill = GetSkillInfoById(skillMetaID)!;
        if (skill.upgradeTxt.Length == 0) return "";

        var first = Shown(
            Skills.GetSkillEffectValue_1(skill.ID, skillLv) - Skills.GetSkillEffectValue_1(skill.ID, skillLv - 1), skill.descType1);
        var second = skill.IsTaught ? 0 : Shown(
            Skills.GetSkillEffectValue_2(skill.ID, skillLv) - Skills.GetSkillEffectValue_2(skill.ID, skillLv - 1), skill.descType2);
        return second == 0 ? Text(skill.upgradeTxt, first) : Text(skill.upgradeTxt2, first, second);
    }

    private static float Shown(float value, short descType) =>
        descType == 0 ? MathF.Round(value, MidpointRounding.AwayFromZero) : MathF.Round(value, 1);

    private static string Text(string key, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, LanguageConfig.Instance.GetUIStr(key), values);
}
