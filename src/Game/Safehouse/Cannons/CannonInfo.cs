namespace KeepTheLamp;

/// <summary>The cannon on a platform, and those that stood there before, as the server has told them.</summary>
public sealed class CannonInfo(Pb.BatteryInfo told)
{
    public readonly int ID = told.Id;
    public readonly string weaponID = told.Weaponid;
    public readonly int level = told.Lv;
    public readonly CannonWeaponInfo[] historyInfo = [.. told.WeaponList.Select(one => new CannonWeaponInfo(one.Weaponid, one.Lv))];
}

public sealed record CannonWeaponInfo(string weaponID, int level);
