namespace KeepTheLamp;

public sealed partial class SceneWeaponStuff
{
    public DFWeaponData GetWeaponInfo() => weaponInfo;
}
