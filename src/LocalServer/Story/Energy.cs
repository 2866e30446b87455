using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The energy that fights of the story mode cost. It comes back with time, up to a limit; bought energy may go beyond.</summary>
internal sealed class Energy : Topic
{
    public int left;
    public DateTime countedAt;

    /// <summary>How far the time had been counted when the clock was last put back.</summary>
    public DateTime putBackFrom;
    public int buyDay;
    public int boughtToday;
    public int goldBoughtToday;

    private static EnergyInfo Rules => EnergyConfig.Instance.GetEnergyTipsInfo()!;

    internal int Bought => buyDay == Today ? boughtToday : 0;

    internal int GoldBought => buyDay == Today ? goldBoughtToday : 0;

    internal int Left
    {
        get
        {
            Recover();
            return left;
        }
    }

    internal void Add(int points) => left = Left + points;

    internal void Pay(int points)
    {
        if (points > Left) throw new Refusal(ServerError.NotEnoughEnergy);
        left -= points;
    }

    [Answers(GameConst.RpgBuyEnergyRequest)]
    private RpgBuyEnergyResponse Buy(RpgBuyEnergyRequest request)
    {
        (buyDay, boughtToday, goldBoughtToday) = (Today, Bought, GoldBought);
        var purse = The<Purse>();
        switch (request.Type)
        {
            case EnergyConfig.Energy:
                if (boughtToday >= Rules.Cost.Length) throw new Refusal(ServerError.DailyLimit);
                purse.Pay(MoneyKind.Diamonds, EnergyConfig.Instance.GetPrice(boughtToday));
                boughtToday++;
                Add(Rules.energy);
                return new RpgBuyEnergyResponse
                {
                    Type = request.Type,
                    Value = left,
                    BuyCount = boughtToday,
                    Cash = purse[MoneyKind.Diamonds],
                };
            case EnergyConfig.Gold:
                purse.Pay(MoneyKind.Diamonds, EnergyConfig.Instance.GetGoldPrice(goldBoughtToday));
                goldBoughtToday++;
                purse.Add(MoneyKind.Gold, EnergyConfig.Instance.GetGoldAmount(The<StoryHero>().cleared));
                return new RpgBuyEnergyResponse
                {
                    Type = request.Type,
                    Value = purse[MoneyKind.Gold],
                    BuyCount = goldBoughtToday,
                    Cash = purse[MoneyKind.Diamonds],
                };
            default:
                throw new Refusal(ServerError.NotForSale);
        }
    }

    private void Recover()
    {
        // A clock that was put back must not keep the hero tired for years, nor rest him when it is put right again.
        if (countedAt > Clock.UtcNow) (putBackFrom, countedAt) = (countedAt, Clock.UtcNow);
        else if (countedAt < putBackFrom && putBackFrom <= Clock.UtcNow) countedAt = putBackFrom;

        var pause = TimeSpan.FromSeconds(Rules.RecInterval);
        var points = (int)Math.Min((Clock.UtcNow - countedAt) / pause, Rules.StoreMax);
        if (points < 1) return;

        countedAt = left + points >= Rules.StoreMax ? Clock.UtcNow : countedAt + points * pause;
        left = Math.Max(left, Math.Min(left + points, Rules.StoreMax));
    }
}
