namespace KeepTheLamp;

// Finds the hero in the scene.
public sealed partial class Tools
{
    /// <summary>The hero's place; null in scenes without a hero.</summary>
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

    /// <param name="objectHolder">The actor; null for the hero.</param>
    public bool CheckIsAttackFinish(PlayerObjectHolder? objectHolder = null)
    {
        var hero = objectHolder != null ? objectHolder : GetPlayerObjectHolder();
        return hero == null || hero.CurrentCommand?.commandType != PlayerCommandArgBD.COMMAND_TYPE.ATTACK;
    }
}
