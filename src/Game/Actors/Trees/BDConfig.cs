namespace KeepTheLamp;

/// <summary>The names of events and values that the files of behaviour trees use.</summary>
public static class BDConfig
{
    /// <summary>The height above its feet at which an actor looks for targets.</summary>
    public const float RAYCAST_OFFSET_Y = 0.2f;

    /// <summary>The events that are sent to a tree. Some are also sent as notifications of the same name.</summary>
    public enum EVENT
    {
        PLAY_ALERT_EFFECT, PLAY_BLOOD_CHANGE_EFFECT, SEARCH_COMMAND_QUIT, ATTACK_TARGET, THROW_ITEM, PLAY_ATTACK_COMMAND_QUIT,
        ENTER_MOVE_AND_ATTACK_COMMAND, ENTER_SEARCH_COMMAND, ENTER_THROW_COMMAND, QUIT_THROW_COMMAND, WANT_SHOOT_BUT_NO_BULLET,
        EAT_ITEM, ZOMBIE_FOUND_ENEMEY, RECEIVE_HIT_INFO, START_PLAY_SEARCH_LOADING, ZOMBIE_FOUND_ENEMEY_NO_ALERT,
    }

    /// <summary>The three targets of a <see cref="ZombieCommandArgBD"/>: the enemy, what is hit now, and where the way leads.</summary>
    public enum ZOMBIE_TARGET_TYPE { AIM_TARGET, ATTACK_TARGET, MOVE_TO_TARGET }

    public enum ZOMBIE_RANGE_TYPE { CHASE, ATTACK, NEAR_BODY }

    public enum AIM_TYPE { TARGET, POS }
}
