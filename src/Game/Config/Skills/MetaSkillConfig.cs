namespace KeepTheLamp;

/// <summary>The skills that belong to the account, and stay from run to run.</summary>
public sealed class MetaSkillConfig : MetaTable<MetaSkillConfig>
{
    public MetaSkill[] skillList = [];

    public void Initialize(string json) => Read("SkillConfig", json);

    public MetaSkill? GetSkillMeta(string metaID) => Array.Find(skillList, skill => skill.ID == metaID);

    /// <summary>The default skill, which everybody has, has one level and does nothing.</summary>
    public int GetSkillMaxLevel(string metaID) =>
        metaID == GlobalConfig.DEFAULT_SKILL_META_ID ? 1 : Find(metaID) is { } skill ? skill.levelUpChipCostList.Length + 1 : 0;

    /// <summary>Chips for the step from <paramref name="nowLevel"/> to the next.</summary>
    public int GetLevelUpChipCost(string metaID, int nowLevel) =>
        AtLevel(metaID, nowLevel, skill => skill.levelUpChipCostList);

    public int GetEffectValue(string metaID, int nowLevel) =>
        AtLevel(metaID, nowLevel, skill => skill.effectValueList);

    public int GetSkillTurnChipNum(string metaID) => Find(metaID)?.turnChipValue ?? 0;

    private int AtLevel(string metaID, int level, Func<MetaSkill, int[]> valuesOf)
    {
        if (level < 1 || metaID == GlobalConfig.DEFAULT_SKILL_META_ID || Find(metaID) is not { } skill) return 0;

        var values = valuesOf(skill);
        if (level <= values.Length) return values[level - 1];

        Log.Error($"Skill {metaID} has no level {level}");
        return 0;
    }

    private MetaSkill? Find(string metaID)
    {
        var skill = GetSkillMeta(metaID);
        if (skill == null) Log.Error("Can't find skill with ID: " + metaID);
        return skill;
    }
}

public sealed class MetaSkill
{
    public const int EFFECT_TYPE_EXTRA_HUNGRY = 1;
    public const int EFFECT_TYPE_MORE_BLOOD = 2;
    public const int EFFECT_TYPE_CHEST_EXTRA_GAIN = 3;
    public const int EFFECT_TYPE_TOOL_WORKSHOP_DOUBLE = 4;
    public const int EFFECT_TYPE_FOOD_WORKSHOP_DOUBLE = 5;
    public const int EFFECT_TYPE_MORE_HUNGRY = 6;
    public const int EFFECT_TYPE_MORE_ENERGY = 7;
    public const int EFFECT_TYPE_HIT_CRITICAL = 8;

    public string ID = "";
    public int effectType;

    /// <summary>The values of the levels, from level 1 on.</summary>
    public int[] effectValueList = [];

    /// <summary>The prices of the levels, from level 2 on.</summary>
    public int[] levelUpChipCostList = [];

    public int turnChipValue;
}
