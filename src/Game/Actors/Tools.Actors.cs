namespace KeepTheLamp;

public sealed partial class Tools
{
    /// <summary>Where the hero stands; none outside of the scenes that have one.</summary>
    public Transform? GetPlayer()
    {
        var player = GlobalConfig.GameMode == 1 ? HeroMgr.Instance.HeroEntity : VoManger.instance.playerVo.PlayerEntity;
        return player != null ? player.Transform : null;
    }
}
