namespace KeepTheLamp;

/// <summary>The saved record of a person in a building, with the goods for trading.</summary>
public sealed class NPCActorVo : ActorVo
{
    public string npcMetaID = "";
    public bool isAttackPlayer;

    /// <summary>How well the person knows the hero. It grows when he pays too much in a trade.</summary>
    public int relationship;

    /// <summary>The goods that are still on offer.</summary>
    public List<ItemVo> tradeItemList = [];

    public void InitNpcTradeList()
    {
        tradeItemList = [];
        foreach (var offer in MetaNpcConfig.instance.GetNpcInfo(npcMetaID)?.tradeItemList ?? [])
        {
            var item = ItemVo.GetNewOne(offer.metaID, 0);
            item.num = offer.num;
            tradeItemList.Add(item);
        }
    }

    public void SubItemVo(string metaID, int num)
    {
        if (tradeItemList.Find(item => item.metaID == metaID) is not { } item) return;

        item.num -= num;
        if (item.num < 1) tradeItemList.Remove(item);
    }

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_NPC_ACTOR_VO;

    protected override void OwnFields(JsonFields json)
    {
        json.Field("npc_a", ref npcMetaID);
        json.Field("npc_b", ref isAttackPlayer, missing: true);
        json.Field("npc_c", ref relationship);
        json.Records("npc_d", tradeItemList);
        base.OwnFields(json);
    }
}
