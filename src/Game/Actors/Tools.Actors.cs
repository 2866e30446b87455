namespace KeepTheLamp;

public sealed partial class Tools
{
    /// <summary>Where the hero stands; none outside of the scenes that have one.</summary>
    public Transform? GetPlayer()
    {
        var player = GlobalConfig.IsStoryMode ? HeroMgr.Instance.HeroEntity : Current.Player.PlayerEntity;
        return player != null ? player.Transform : null;
    }

    public PlayerObjectHolder? GetPlayerObjectHolder()
    {
        var player = GetPlayer();
        return player != null ? player.GetComponent<PlayerObjectHolder>() : null;
    }

    /// <param name="objectHolder">Without one, the hero is asked.</param>
    public bool CheckIsAttackFinish(PlayerObjectHolder? objectHolder = null)
    {
        var hero = objectHolder != null ? objectHolder : GetPlayerObjectHolder();
        return hero == null || hero.CurrentCommand?.commandType != PlayerCommandArgBD.COMMAND_TYPE.ATTACK;
    }
}
