namespace KeepTheLamp;

/// <summary>The names of events, triggers and states that the files of animations and behaviour trees use.</summary>
public static class AnimationConfig
{
    /// <summary>Events that an animation sends, such as the moment of a hit. Behaviour trees wait for them.</summary>
    public enum EVENT
    {
        NONE, IDEL_FINISH, ATTACK_FINISH, MOVE_FINSH, BEATN_FINSH, ALERT_FINISH, SEARCH_FINISH, TRIGERR_ATTACK,
        TRIGGER_THROW, THROW_FINISH, EAT_FINISH, TRIGGER_EAT, DIED_FINISH, SKILL2_BEFORE_FINISH, SKILL2_END_FINISH,
        TRIGGER_RELOAD, RELOAD_FINISH, COLD_ATTACK_FX,
    }

    public enum STATUS { IDEL = 1, ATTACK, MOVE, BEATEN }

    /// <summary>Triggers that start an animation.</summary>
    public enum TRIGGER
    {
        playBeatenTrigger, playIdelTrigger, playAttackTrigger, playWalkTrigger, playAlertTrigger, playSearchTrigger,
        playThrowTrigger, playAttackAimTrigger, playEatTrigger, playDiedTrigger, playSkillTrigger,
        playSkill2BefroeTrigger, playSkill2DuringTrigger, playSkill2EndTrigger, playReloadTrigger,
    }
}
