namespace KeepTheLamp;

public static class TradeNPCDialogConfig
{
    /// <summary>The four lists of a trade: what each side keeps, and what it has put on the scales.</summary>
    public enum TYPE { NPC_BAG_ITEM, NPC_IN_TRADE_ITEM, PLAYER_BAG_ITEM, PLAYER_IN_TRADE_ITEM }
}
