using System.Runtime.CompilerServices;

namespace KeepTheLamp;

/// <summary>Single tuning numbers, each found by its fixed place, and the power suits.</summary>
public sealed class GameValueConfig : TableReader<GameValueConfig>
{
    private enum Id
    {
        HeroFlinches = 1,
        ZombieFlinches = 2,
        WeaponGlows = 3,
        WeaponGlowsBrightly = 4,
        CannonAsksForShells = 6,
        CannonAsksForRepair = 7,
        RepairCost = 8,
        FirstLowMoney = 9, // One row for each kind of money.
        // The Z card is the survival game's pass for a month, the W card that for a year.
        ZCardSpeed = 12,
        WCardSpeed = 13,
        ZCardEnergy = 14,
        WCardEnergy = 15,
        FirstReformCost = 16, // One row for each time that a weapon is rebuilt.
        ZombieHealthGrowth = 18,
        ZombieAttackGrowth = 19,
        ZombieNumberGrowth = 20,
        WeightScale = 21,
        FirstPackGrade = 22,
        SecondPackGrade = 23,
        ThirdPackGrade = 24,
        SuitIsReal = 29,
    }

    public GameValueInfo[] GameValue = [];
    public MKInfo[] MK = [];

    public void Initialize(string json) => Read("GameValue", json);

    public GameValueInfo? GetGameValueByID(int id) => Row((Id)id);

    /// <param name="index">The number of the hero, from 0.</param>
    public MKInfo? GetMKInfo(int index) => MK.At(index, "=======GetMKInfo=========");

    public int GetPlayerBeatenPercent() => Row(Id.HeroFlinches)?.value ?? 10;

    public int GetZombieBeatenPercent() => Row(Id.ZombieFlinches)?.value ?? 10;

    /// <summary>0 for a plain weapon, 1 for one that glows, 2 for one that glows brightly.</summary>
    public int GetWeaponEffectShowLv(int intensifyLv)
    {
        if (Row(Id.WeaponGlows) is not { } glows || Row(Id.WeaponGlowsBrightly) is not { } glowsBrightly) return 0;

        return intensifyLv >= glowsBrightly.value ? 2 : intensifyLv >= glows.value ? 1 : 0;
    }

    public float GetCannonBulletRepairValue() => Row(Id.CannonAsksForShells)?.value * 0.01f ?? 0.1f;

    public float GetCannonHPRepairtValue() => Row(Id.CannonAsksForRepair)?.value * 0.01f ?? 0.1f;

    public float GetFixHouseCostPercentage() => Row(Id.RepairCost)?.value / 100f ?? 0.15f;

    /// <param name="type">A <see cref="MoneyType"/>.</param>
    public int GetMoneyLessConfig(short type) =>
        type is >= MoneyType.Diamonds and <= MoneyType.Prestige ? Row(Id.FirstLowMoney + type - 1)?.value ?? 0 : 0;

    public float GetPlayerZCardSpeedMultiple() => Row(Id.ZCardSpeed)?.value / 100f ?? 0;

    public float GetPlayerWCardSpeedMultiple() => Row(Id.WCardSpeed)?.value / 100f ?? 0;

    public float GetPlayerZCardEnergySub() => Row(Id.ZCardEnergy)?.value / 100f ?? 0;

    public float GetPlayerWCardEnergySub() => Row(Id.WCardEnergy)?.value / 100f ?? 0;

    /// <summary>How much more the parts of a rebuilt weapon cost.</summary>
    public float GetReformMakeMultiple(int reformLv) =>
        reformLv is 1 or 2 ? Math.Max(1, Row(Id.FirstReformCost + reformLv - 1)?.value * 0.01f ?? 1) : 1;

    public GameValueInfo? GetZombieHpEnhanceValue() => Row(Id.ZombieHealthGrowth);

    public GameValueInfo? GetZombieATKEnhanceValue() => Row(Id.ZombieAttackGrowth);

    public GameValueInfo? GetZombieNumEnhanceValue() => Row(Id.ZombieNumberGrowth);

    public float GetZombieHpEnhanceValueByDay(int day) => Growth(GetZombieHpEnhanceValue(), day);

    public float GetZombieATKEnhanceValueByDay(int day) => Growth(GetZombieATKEnhanceValue(), day);

    public int GetZombieNumEnhanceValueByDay(int day) =>
        GetZombieNumEnhanceValue() is { value2: > 0 } row ? day / row.value2 * row.value : 0;

    public float GetBagWeightTextScale() => Math.Max(1, Row(Id.WeightScale)?.value ?? 1);

    public GameValueInfo? GetGiftPackRechargeLvCfg1() => Row(Id.FirstPackGrade);

    public GameValueInfo? GetGiftPackRechargeLvCfg2() => Row(Id.SecondPackGrade);

    public GameValueInfo? GetGiftPackRechargeLvCfg3() => Row(Id.ThirdPackGrade);

    /// <summary>Whether the power suit has the first of its two looks. The pictures of the second end in "_b".</summary>
    public bool CheckUseRealIronMan() => Row(Id.SuitIsReal)?.value == 1;

    private static float Growth(GameValueInfo? row, int day) =>
        row is { value2: > 0 } ? 1 + row.value * 0.01f * (day / row.value2) : 1;

    private GameValueInfo? Row(Id id, [CallerMemberName] string asker = "") =>
        id > 0 && (int)id <= GameValue.Length ? GameValue[(int)id - 1] : GameValue.At((int)id - 1, $"======={asker}=========");
}

public sealed class GameValueInfo
{
    public int ID;
    public int value;
    public int value2;
}
