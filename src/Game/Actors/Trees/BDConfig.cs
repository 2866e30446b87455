namespace KeepTheLamp;

/// <summary>The names that behaviour trees and code share. Content spells them like this.</summary>
public static class BDConfig
{
    /// <summary>How high above its feet an actor looks for something to strike.</summary>
    public const float RAYCAST_OFFSET_Y = 0.2f;

    /// <summary>What is sent to a tree. Some of it goes out as a notification of the same name too.</summary>
    public enum EVENT
    {
        PLAY_ALERT_EFFECT, PLAY_BLOOD_CHANGE_EFFECT, SEARCH_COMMAND_QUIT, ATTACK_TARGET, THROW_ITEM, PLAY_ATTACK_COMMAND_QUIT,
        ENTER_MOVE_AND_ATTACK_COMMAND, ENTER_SEARCH_COMMAND, ENTER_THROW_COMMAND, QUIT_THROW_COMMAND, WANT_SHOOT_BUT_NO_BULLET,
        EAT_ITEM, ZOMBIE_FOUND_ENEMEY, RECEIVE_HIT_INFO, START_PLAY_SEARCH_LOADING, ZOMBIE_FOUND_ENEMEY_NO_ALERT,
    }

    public enum ZOMBIE_TARGET_TYPE { AIM_TARGET, ATTACK_TARGET, MOVE_TO_TARGET }

    public enum ZOMBIE_RANGE_TYPE { CHASE, ATTACK, NEAR_BODY }

    public enum AIM_TYPE { TARGET, POS }
}
