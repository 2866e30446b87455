namespace KeepTheLamp;

// The game doesn't read these constants, but hot-fix scripts may use them.
public static partial class GameConst
{
    public static readonly string[] SafeHouseWeaponAni = ["idle", "attack", "die", "attack01"];
}
