namespace KeepTheLamp;

/// <summary>What stands on a platform, and what stood there before.</summary>
public sealed class CannonInfo(Pb.BatteryInfo told)
{
    public readonly int ID = told.Id;
    public readonly string weaponID = told.Weaponid;
    public readonly int level = told.Lv;
    public readonly CannonWeaponInfo[] historyInfo = [.. told.WeaponList.Select(one => new CannonWeaponInfo(one.Weaponid, one.Lv))];
}

public sealed record CannonWeaponInfo(string weaponID, int level);
