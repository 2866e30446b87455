namespace KeepTheLamp;

/// <summary>The short way to the records of whoever is playing. A login or a new run replaces them, so don't keep them.</summary>
public static class Current
{
    public static AppVo Account => VoManger.instance.appVo;

    public static GameVo Run => VoManger.instance.gameVo;

    public static PlayerVo Player => VoManger.instance.playerVo;

    /// <summary>The player's health, hunger, energy and load.</summary>
    public static PlayerProperty Vitals => Player.property;

    public static MapVo Map => VoManger.instance.mapVo;

    /// <summary>The one that the player has entered.</summary>
    public static BuildingVo? Building => Map.CurrentEnterBuildVo;

    /// <summary>The hero of the story mode.</summary>
    public static HeroData Hero => HeroMgr.Instance.HeroDataInfo;
}
