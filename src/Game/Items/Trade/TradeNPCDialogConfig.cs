namespace KeepTheLamp;

public static class TradeNPCDialogConfig
{
    /// <summary>The four lists of a trade: what each side has, and what it offers.</summary>
    public enum TYPE { NPC_BAG_ITEM, NPC_IN_TRADE_ITEM, PLAYER_BAG_ITEM, PLAYER_IN_TRADE_ITEM }
}
