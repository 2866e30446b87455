namespace KeepTheLamp;

public enum NewSkillEffectType
{
    EFFECT_TYPE_SURVIVAL = 0,
    EFFECT_TYPE_EXTRA_HUNGRY = 1,
    EFFECT_TYPE_MORE_BLOOD = 2,
    EFFECT_TYPE_CHEST_EXTRA_GAIN = 3,
    EFFECT_TYPE_TOOL_WORKSHOP_DOUBLE = 4,
    EFFECT_TYPE_FOOD_WORKSHOP_DOUBLE = 5,
    EFFECT_TYPE_MORE_HUNGRY = 6,
    EFFECT_TYPE_MORE_ENERGY = 7,
    EFFECT_TYPE_HIT_CRITICAL = 8,
    EFFECT_TYPE_BLOCK = 9,
    EFFECT_TYPE_SMELLY = 10,
    EFFECT_TYPE_DESIRE_TO_LIVE = 11,
    EFFECT_TYPE_INVESTIGAT = 12,
    EFFECT_TYPE_RUN_FUST = 13,
}

public sealed class NewSkillInfo
{
    private const int Taught = 1;
    private const int LevelsPerBlock = 10;
    private const int LevelsPerSpecial = 15;

    public string ID = "";
    public short maxLv;
    /// <summary>What the skill does. Each effect belongs to one skill.</summary>
    public NewSkillEffectType effectType;
    /// <summary>1: a skill that is taught, which has one value. Otherwise it is earned by doing something, and has two.</summary>
    public short type;
    /// <summary>1: the first level can be bought.</summary>
    public short unlockWithMoney;
    /// <summary>How high it can go in the first <see cref="dayLock_Day"/> days, in the next ones, and so on.</summary>
    public short[] dayLock = [];
    public short dayLock_Day;
    /// <summary>The first day on which it can be had.</summary>
    public short UnlockDay;
    public string desc1 = "";
    public string desc2 = "";
    public string hideDesc = "";
    public string upgradeTxt = "";
    public string upgradeTxt2 = "";
    public SkillUpgradeInfo[] Value1 = [];
    public SkillUpgradeInfo[] Value2 = [];
    public float[] GrowUp_1 = [];
    public float[] GrowUp_2 = [];
    /// <summary>0: shown as a whole number, otherwise with one decimal.</summary>
    public short descType1;
    public short descType2;
    public string[] upgrade_special = [];

    public bool IsTaught => type == Taught;

    public float EffectValue1(int level)
    {
        if (level < 1 || Value1.Length == 0) return 0;

        var direction = effectType == NewSkillEffectType.EFFECT_TYPE_BLOCK ? -1 : 1;
        return Grow(Value1[0], GrowUp_1, level, direction);
    }

    public float EffectValue2(int level)
    {
        if (level < 1 || Value2.Length == 0) return 0;

        return level < Value2[0].Get ? Value2[0].Value : Grow(Value2[0], GrowUp_2, level);
    }

    public string SpecialValue(int level)
    {
        if (level < 1 || Value2.Length == 0) return "";

        var step = Math.Max(0, level - Value2[0].Get) / LevelsPerSpecial;
        return upgrade_special[Math.Min(step, upgrade_special.Length - 1)];
    }

    /// <summary>How high the skill can go on a day of the first city.</summary>
    public int MaxLevelOn(int day)
    {
        if (day < UnlockDay && IsTaught) return 0;

        var step = dayLock_Day > 0 ? day / dayLock_Day : dayLock.Length;
        return step < dayLock.Length ? dayLock[step] : maxLv;
    }

    /// <summary>The value at a level. With every ten levels, the steps get larger.</summary>
    private static float Grow(SkillUpgradeInfo first, float[] growUp, int level, int direction = 1)
    {
        var value = first.Value;
        var step = first.Grade;
        for (var block = 0; block <= level / LevelsPerBlock; block++)
        {
            step += first.Grade * growUp[Math.Min(block, growUp.Length - 1)];
            var firstLevel = Math.Max(2, block * LevelsPerBlock);
            var lastLevel = Math.Min(level, block * LevelsPerBlock + LevelsPerBlock - 1);
            value += direction * Math.Max(0, lastLevel - firstLevel + 1) * step;
        }
        return value;
    }
}

public sealed class SkillUpgradeInfo
{
    /// <summary>The value at the first level.</summary>
    public float Value;
    /// <summary>What a level adds.</summary>
    public float Grade;
    /// <summary>In the first value: how much has to be done to earn the skill. In the second: the level from which it grows.</summary>
    public int Get;
}

/// <summary>The price of reaching a level: _1 for skills that are taught, _2 for those that are earned.</summary>
public sealed class SkillCostInfo
{
    [Unread] public int Level;
    public int diamondCost_1;
    public int cupCost_1;
    public int diamondCost_2;
    public int cupCost_2;
}
