using System.Runtime.CompilerServices;

namespace KeepTheLamp;

/// <summary>Single tuning numbers, each found by its fixed place, and the power suits.</summary>
public sealed class GameValueConfig : TableReader<GameValueConfig>
{
    // Where a run of rows begins: one for each kind of money, one for each time that a weapon is rebuilt.
    private const int FirstLowMoneyRow = 9, FirstReformCostRow = 16;

    public GameValueInfo[] GameValue = [];
    public MKInfo[] MK = [];

    public void Initialize(string json) => Read("GameValue", json);

    public GameValueInfo? GetGameValueByID(int id) => Row(id);

    /// <param name="index">The number of the hero, from 0.</param>
    public MKInfo? GetMKInfo(int index) => MK.At(index, "=======GetMKInfo=========");

    public int GetPlayerBeatenPercent() => Row(1)?.value ?? 10;

    public int GetZombieBeatenPercent() => Row(2)?.value ?? 10;

    /// <summary>0 for a plain weapon, 1 for one that glows, 2 for one that glows brightly.</summary>
    public int GetWeaponEffectShowLv(int intensifyLv)
    {
        if (Row(3) is not { } glows || Row(4) is not { } glowsBrightly) return 0;

        return intensifyLv >= glowsBrightly.value ? 2 : intensifyLv >= glows.value ? 1 : 0;
    }

    public float GetCannonBulletRepairValue() => Row(6)?.value * 0.01f ?? 0.1f;

    public float GetCannonHPRepairtValue() => Row(7)?.value * 0.01f ?? 0.1f;

    public float GetFixHouseCostPercentage() => Row(8)?.value / 100f ?? 0.15f;

    /// <param name="type">1 diamonds, 2 coins, 3 prestige.</param>
    public int GetMoneyLessConfig(short type) => type is 1 or 2 or 3 ? Row(FirstLowMoneyRow + type - 1)?.value ?? 0 : 0;

    public float GetPlayerZCardSpeedMultiple() => Row(12)?.value / 100f ?? 0;

    public float GetPlayerWCardSpeedMultiple() => Row(13)?.value / 100f ?? 0;

    public float GetPlayerZCardEnergySub() => Row(14)?.value / 100f ?? 0;

    public float GetPlayerWCardEnergySub() => Row(15)?.value / 100f ?? 0;

    /// <summary>How much more the parts of a rebuilt weapon cost.</summary>
    public float GetReformMakeMultiple(int reformLv) =>
        reformLv is 1 or 2 ? Math.Max(1, Row(FirstReformCostRow + reformLv - 1)?.value * 0.01f ?? 1) : 1;

    public GameValueInfo? GetZombieHpEnhanceValue() => Row(18);

    public GameValueInfo? GetZombieATKEnhanceValue() => Row(19);

    public GameValueInfo? GetZombieNumEnhanceValue() => Row(20);

    public float GetZombieHpEnhanceValueByDay(int day) => Growth(GetZombieHpEnhanceValue(), day);

    public float GetZombieATKEnhanceValueByDay(int day) => Growth(GetZombieATKEnhanceValue(), day);

    public int GetZombieNumEnhanceValueByDay(int day) =>
        GetZombieNumEnhanceValue() is { value2: > 0 } row ? day / row.value2 * row.value : 0;

    public float GetBagWeightTextScale() => Math.Max(1, Row(21)?.value ?? 1);

    public GameValueInfo? GetGiftPackRechargeLvCfg1() => Row(22);

    public GameValueInfo? GetGiftPackRechargeLvCfg2() => Row(23);

    public GameValueInfo? GetGiftPackRechargeLvCfg3() => Row(24);

    public bool CheckUseRealIronMan() => Row(29)?.value == 1;

    private static float Growth(GameValueInfo? row, int day) =>
        row is { value2: > 0 } ? 1 + row.value * 0.01f * (day / row.value2) : 1;

    private GameValueInfo? Row(int id, [CallerMemberName] string asker = "") =>
        id > 0 && id <= GameValue.Length ? GameValue[id - 1] : GameValue.At(id - 1, $"======={asker}=========");
}

public sealed class GameValueInfo
{
    public int ID;
    public int value;
    public int value2;
}
