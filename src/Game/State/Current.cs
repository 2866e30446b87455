namespace KeepTheLamp;

/// <summary>
/// Short names for the records of the present player and run. A login or a new run replaces these objects, so don't keep them.
/// </summary>
public static class Current
{
    public static AppVo Account => VoManger.instance.appVo;

    public static GameVo Run => VoManger.instance.gameVo;

    public static PlayerVo Player => VoManger.instance.playerVo;

    /// <summary>The player's health, hunger, energy and load.</summary>
    public static PlayerProperty Vitals => Player.property;

    public static MapVo Map => VoManger.instance.mapVo;

    /// <summary>The building that the player has entered; null elsewhere.</summary>
    public static BuildingVo? Building => Map.CurrentEnterBuildVo;

    /// <summary>The hero of the story mode.</summary>
    public static HeroData Hero => HeroMgr.Instance.HeroDataInfo;
}
