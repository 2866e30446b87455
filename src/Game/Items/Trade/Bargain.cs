namespace KeepTheLamp;

/// <summary>The values of the two offers in a trade, as the trader sees them.</summary>
public readonly record struct Bargain(int Asked, int Offered)
{
    public enum Verdict { Waiting, TooLittle, Fair, Generous }

    public Verdict Mood => this switch
    {
        (0, 0) => Verdict.Waiting,
        _ when Offered < Asked => Verdict.TooLittle,
        _ when Asked <= 0 || Surplus * 100 / Asked > GlobalConfig.TRADE_FAIR_DEALING_PERCENT => Verdict.Generous,
        _ => Verdict.Fair,
    };

    public bool IsDeal => Mood is Verdict.Fair or Verdict.Generous;

    /// <summary>How much too much the player offers. It improves the relationship.</summary>
    public int Surplus => Math.Max(0, Offered - Asked);

    public static Bargain Weigh(MetaNpcInfo trader, List<TradeItemData> npcItems, List<TradeItemData> playerItems) => new(
        npcItems.Sum(item => item.Price),
        Utile.RoundToInt((trader.ratio == 0 ? 1 : trader.ratio) * playerItems.Sum(item => item.Worth)));
}
