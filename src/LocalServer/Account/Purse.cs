using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The kinds of money with the numbers that messages and tables use. Gold has none: it stays within the story mode.</summary>
internal enum MoneyKind { Diamonds = MoneyType.Diamonds, Coins = MoneyType.Coins, Prestige = MoneyType.Prestige, Gold = 4 }

internal readonly record struct Money(MoneyKind Kind, int Amount);

/// <summary>The player's money in both modes. A price is paid as a whole or not at all.</summary>
internal sealed class Purse : Topic
{
    public int prestige;
    public int gold;

    internal int this[MoneyKind kind] => Balance(kind);

    internal void Add(MoneyKind kind, long amount) => Balance(kind) = Balance(kind).Plus(amount);

    internal void Pay(MoneyKind kind, int price)
    {
        CheckCovers([new Money(kind, price)]);
        Balance(kind) -= price;
    }

    /// <summary>Refuses when the money doesn't cover all prices. To be called first where something is paid in several steps.</summary>
    internal void CheckCovers(IEnumerable<Money> bill)
    {
        foreach (var prices in bill.GroupBy(price => price.Kind, price => (long)price.Amount))
        {
            if (prices.Any(price => price < 0)) throw new Refusal(ServerError.NotForSale);
            if (prices.Sum() > Balance(prices.Key)) throw new Refusal(WhenShortOf(prices.Key));
        }
    }

    [Answers(GameConst.RpgGetDiamondRequest)]
    private RpgGetDiamondResponse CountDiamonds(RpgGetDiamondRequest _) => new() { Diamond = this[MoneyKind.Diamonds] };

    private ref int Balance(MoneyKind kind)
    {
        // The game also spends diamonds and coins without asking the server, so the balance of the save counts.
        var saved = The<Account>().saved;
        switch (kind)
        {
            case MoneyKind.Diamonds: return ref saved.diamonds;
            case MoneyKind.Coins: return ref saved.coins;
            case MoneyKind.Prestige: return ref prestige;
            case MoneyKind.Gold: return ref gold;
            default: throw new Refusal(ServerError.NotForSale);
        }
    }

    private static ServerError WhenShortOf(MoneyKind kind) => kind switch
    {
        MoneyKind.Diamonds => ServerError.NotEnoughDiamonds,
        MoneyKind.Coins => ServerError.NotEnoughCoins,
        MoneyKind.Prestige => ServerError.NotEnoughPrestige,
        _ => ServerError.NotEnoughGold,
    };
}
