namespace KeepTheLamp;

/// <summary>Changes how people think of the hero after killings, threats and good trades.</summary>
public sealed class GameNPCHandler : QBMediatorBasic
{
    public override void RegisterEvent()
    {
        var notify = QuillBoxFacade.NOTIFY;
        notify.AddListener(NotifyConfig.ON_NPC_DEAD, OnNpcDead);
        notify.AddListener<NPCActorVo>(NotifyConfig.CONFIRM_TO_ATTACK_NPC, OnReceiveConfirmAttackNPC);
        notify.AddListener<TradeDialogDTO, List<TradeItemData>, List<TradeItemData>>(
            NotifyConfig.CONFIRM_TRADE_WITH_NPC, OnConfirmTradeWithNPC);
    }

    private static void OnNpcDead()
    {
        if (!GlobalConfig.IsSurvival || GlobalConfig.IsAtAirport) return;

        var deaths = ++Current.Run.npcDeadNum;
        if (deaths >= GlobalConfig.MAX_KILL_NPC_TO_HATRED_NUM && !Current.Player.HasBuff(GlobalConfig.BUFF_NPC_KILLER))
            Current.Player.AddBuffVo(new BuffVo { buffID = GlobalConfig.BUFF_NPC_KILLER });
    }

    private static void OnReceiveConfirmAttackNPC(NPCActorVo npc)
    {
        npc.isAttackPlayer = true;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.ON_NPC_ACTOR_VO_CHANGE);
    }

    private static void OnConfirmTradeWithNPC(TradeDialogDTO dto, List<TradeItemData> npcItems, List<TradeItemData> playerItems)
    {
        var npc = dto.npcVo;
        if (!Holds(Current.Player.bagList, playerItems) || !Holds(npc.tradeItemList, npcItems)) return;

        npc.relationship += Bargain.Weigh(dto.npcMeta, npcItems, playerItems).Surplus;
        foreach (var given in playerItems) Current.Player.SubItemVoNumInBag(given.Source, given.num);
        foreach (var taken in npcItems)
        {
            var item = taken.Source;
            npc.SubItemVo(item.metaID, taken.num);
            Current.Player.AddItemVoNumInBag(item.metaID, taken.num, item.durability, item.reformLv, fromScene: ItemVo.FromCity);
        }
    }

    private static bool Holds(List<ItemVo> owned, List<TradeItemData> offer) =>
        offer.TrueForAll(item => owned.Contains(item.Source) && item.Source.num >= item.num);
}
