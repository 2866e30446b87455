namespace KeepTheLamp;

public sealed partial class Tools
{
    /// <summary>Where the hero stands; none outside of the scenes that have one.</summary>
    public Transform? GetPlayer()
    {
        var player = VoManger.instance.playerVo.PlayerEntity;
        return player != null ? player.Transform : null;
    }
}
