namespace KeepTheLamp;

/// <summary>The names that animations, their state machines and behaviour trees share. Content spells them like this.</summary>
public static class AnimationConfig
{
    /// <summary>What an animation reports and a behaviour waits for.</summary>
    public enum EVENT
    {
        NONE, IDEL_FINISH, ATTACK_FINISH, MOVE_FINSH, BEATN_FINSH, ALERT_FINISH, SEARCH_FINISH, TRIGERR_ATTACK,
        TRIGGER_THROW, THROW_FINISH, EAT_FINISH, TRIGGER_EAT, DIED_FINISH, SKILL2_BEFORE_FINISH, SKILL2_END_FINISH,
        TRIGGER_RELOAD, RELOAD_FINISH, COLD_ATTACK_FX,
    }

    public enum STATUS { IDEL = 1, ATTACK, MOVE, BEATEN }

    /// <summary>What starts an animation.</summary>
    public enum TRIGGER
    {
        playBeatenTrigger, playIdelTrigger, playAttackTrigger, playWalkTrigger, playAlertTrigger, playSearchTrigger,
        playThrowTrigger, playAttackAimTrigger, playEatTrigger, playDiedTrigger, playSkillTrigger,
        playSkill2BefroeTrigger, playSkill2DuringTrigger, playSkill2EndTrigger, playReloadTrigger,
    }
}
