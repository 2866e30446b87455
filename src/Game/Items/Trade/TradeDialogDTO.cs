using static KeepTheLamp.TradeNPCDialogConfig;

namespace KeepTheLamp;

/// <summary>The state of a trade: what each side has, and what each side offers.</summary>
public sealed class TradeDialogDTO
{
    public readonly List<TradeItemData> npcBagItemList = [], npcInTradeItemList = [];
    public readonly List<TradeItemData> playerBagItemList = [], playerInTradeItemList = [];

    public NPCActorVo npcVo { get; private set; }
    public MetaNpcInfo npcMeta { get; private set; }

    public Bargain Bargain => Bargain.Weigh(npcMeta, npcInTradeItemList, playerInTradeItemList);

    /// <summary>Begins a trade without any offers.</summary>
    public void Refresh(NPCActorVo person)
    {
        (npcVo, npcMeta) = (person, MetaNpcConfig.instance.GetNpcInfo(person.npcMetaID)!);
        foreach (var type in Enum.GetValues<TYPE>()) GetTradeDataListByType(type).Clear();

        playerBagItemList.AddRange(Current.Player.bagList.Where(item => !item.IsCountedByServer).Select(TradeItemData.CloneFromItemVo));
        npcBagItemList.AddRange(npcVo.tradeItemList.Select(TradeItemData.CloneFromItemVo));
    }

    public List<TradeItemData> GetTradeDataListByType(TYPE type) => type switch
    {
        TYPE.NPC_BAG_ITEM => npcBagItemList,
        TYPE.NPC_IN_TRADE_ITEM => npcInTradeItemList,
        TYPE.PLAYER_BAG_ITEM => playerBagItemList,
        TYPE.PLAYER_IN_TRADE_ITEM => playerInTradeItemList,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    /// <summary>Whether an item is hidden, because the trader offers it only to people she knows better.</summary>
    public bool IsCovered(TYPE list, ItemVo item) =>
        list == TYPE.NPC_BAG_ITEM && npcVo.relationship < npcMeta.GetNeedRelationship(item.metaID);

    /// <summary>Adds one piece to an offer, or takes it back.</summary>
    public void MoveOne(TYPE from, ItemVo item)
    {
        var (source, target) = (GetTradeDataListByType(from), GetTradeDataListByType(Across(from)));
        if (source.Find(entry => entry.Source == item) is not { } leaving) return;

        if (--leaving.num < 1) source.Remove(leaving);
        if (target.Find(entry => entry.Source == item) is { } joined) joined.num++;
        else target.Add(new TradeItemData(item, 1));
    }

    private static TYPE Across(TYPE list) => list switch
    {
        TYPE.NPC_BAG_ITEM => TYPE.NPC_IN_TRADE_ITEM,
        TYPE.NPC_IN_TRADE_ITEM => TYPE.NPC_BAG_ITEM,
        TYPE.PLAYER_BAG_ITEM => TYPE.PLAYER_IN_TRADE_ITEM,
        _ => TYPE.PLAYER_BAG_ITEM,
    };
}
