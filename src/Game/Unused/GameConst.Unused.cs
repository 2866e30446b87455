namespace KeepTheLamp;

// The game doesn't read this. Scripts may.
public static partial class GameConst
{
    public static readonly string[] SafeHouseWeaponAni = ["idle", "attack", "die", "attack01"];
}
