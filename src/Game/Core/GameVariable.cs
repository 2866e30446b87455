namespace KeepTheLamp;

/// <summary>What the running game keeps in one place for everybody. The tables replace some of the start values.</summary>
public static partial class GameVariable
{
    public static float AttackInterval = 0.8f;
    public static float AdUpdateInterval = 10;

    public static float CameraMainSize = 7.5f;
    public static float CameraMinSize = 2.5f;
    public static float CameraChangeSize = 10;

    public static float OpenAuthenUITime = 10;

    /// <summary>From this level on the safe house keeps the big ones out.</summary>
    public static int RealSafeHouseLv = 3;

    /// <summary>The share of its volume that music keeps while a window is open.</summary>
    public static float UIOpenMusicVolum = 0.8f;

    public static int PlayerInitWeight = 100;
    public static int PlayerInitUpBlood = 150;
    public static float CoachMoveSpeed = 2.5f;
    public static float DavidMoveSpeed = 2.5f;
    public static float RedGirlMoveSpeed = 3;

    /// <summary>The share of health from which a hero counts as badly hurt.</summary>
    public static float InWeakPercent = 0.2f;

    public static int RoundCountOneMaps = 34;
}
