namespace KeepTheLamp.LocalServer;

/// <summary>What fights in the stages cost. It comes back with time, up to a limit; bought energy may go beyond.</summary>
internal sealed class Energy : Topic
{
    public int left;
    public DateTime countedAt;
    public int buyDay;
    public int boughtToday;

    private static EnergyInfo Rules => EnergyConfig.Instance.GetEnergyTipsInfo()!;

    internal int Bought => buyDay == Today.Stamp ? boughtToday : 0;

    internal int Left
    {
        get
        {
            Recover();
            return left;
        }
    }

    private void Recover()
    {
        // A clock that was put back must not keep the hero tired for years.
        if (countedAt > Clock.UtcNow) countedAt = Clock.UtcNow;

        var pause = TimeSpan.FromSeconds(Rules.RecInterval);
        var points = (int)Math.Min((Clock.UtcNow - countedAt) / pause, Rules.StoreMax);
        if (points < 1) return;

        countedAt = left + points >= Rules.StoreMax ? Clock.UtcNow : countedAt + points * pause;
        left = Math.Max(left, Math.Min(left + points, Rules.StoreMax));
    }
}
