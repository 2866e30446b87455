namespace KeepTheLamp;

/// <summary>What the living make of the hero: they remember deaths, threats and good bargains.</summary>
public sealed class GameNPCHandler : QBMediatorBasic
{
    private static PlayerVo Player => VoManger.instance.playerVo;

    public override void RegisterEvent()
    {
        var notify = QuillBoxFacade.NOTIFY;
        notify.AddListener(NotifyConfig.ON_NPC_DEAD, OnNpcDead);
        notify.AddListener<NPCActorVo>(NotifyConfig.CONFIRM_TO_ATTACK_NPC, OnReceiveConfirmAttackNPC);
    }

    private static void OnNpcDead()
    {
        if (!GlobalConfig.IsSurvival || Scenes.Current.Contains(GlobalConfig.SCENE_AIRPORT)) return;

        var deaths = ++VoManger.instance.gameVo.npcDeadNum;
        if (deaths >= GlobalConfig.MAX_KILL_NPC_TO_HATRED_NUM && !Player.HasBuff(GlobalConfig.BUFF_NPC_KILLER))
            Player.AddBuffVo(new BuffVo { buffID = GlobalConfig.BUFF_NPC_KILLER });
    }

    private static void OnReceiveConfirmAttackNPC(NPCActorVo npc)
    {
        npc.isAttackPlayer = true;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.ON_NPC_ACTOR_VO_CHANGE);
    }
}
