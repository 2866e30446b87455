namespace KeepTheLamp;

/// <summary>The skills of the survival game: those that are taught, those that are earned, and what a level costs.</summary>
public sealed class NewSkillConfig : TableReader<NewSkillConfig>
{
    public NewSkillInfo[] NewSkill = [];
    public NewSkillInfo[] HighSkill = [];
    public SkillCostInfo[] SkillCost = [];

    private Dictionary<NewSkillEffectType, NewSkillInfo> skillInfoTypeDic = [];

    /// <summary>In the first city the days cap every skill. Whoever counts the cities answers here.</summary>
    public static Func<int> CurrentRound { get; set; } = () => 1;

    /// <summary>The skills that are taught, then those that are earned.</summary>
    public NewSkillInfo[] AllSkill { get; private set; } = [];

    public void Initialize(string json)
    {
        Read("NewSkill", json);
        AllSkill = [.. NewSkill, .. HighSkill];
        skillInfoTypeDic = AllSkill.ToDictionary(skill => skill.effectType);
    }

    public NewSkillInfo? GetSkillInfoById(string skillId) => Array.Find(AllSkill, skill => skill.ID == skillId);

    public NewSkillInfo? GetSkillInfoByEffectType(NewSkillEffectType effectType) => skillInfoTypeDic.GetValueOrDefault(effectType);

    public SkillCostInfo? GetCostConfigByLv(int skillLv) =>
        SkillCost.At(skillLv - 1, "=======GetSkillCostInfoByLv=========", "  _skillLv", skillLv);

    public int GetSkillMaxLvOnDay(string skillMetaID, int day)
    {
        var skill = GetSkillInfoById(skillMetaID);
        if (skill == null) return 0;

        return CurrentRound() >= 2 ? skill.maxLv : skill.MaxLevelOn(day);
    }

    /// <param name="payType">1 pays with diamonds, anything else with coins.</param>
    public int GetUpgradeCostByID(string skillMetaID, int targetLv, short payType)
    {
        var skill = GetSkillInfoById(skillMetaID);
        if (skill == null) return 0;

        var cost = GetCostConfigByLv(targetLv)!;
        return (skill.type == 1, payType == 1) switch
        {
            (true, true) => cost.diamondCost_1,
            (true, false) => cost.cupCost_1,
            (false, true) => cost.diamondCost_2,
            (false, false) => cost.cupCost_2,
        };
    }
}
