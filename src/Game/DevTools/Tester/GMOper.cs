namespace KeepTheLamp;

/// <summary>What a tester can ask of the server.</summary>
public enum GMOper
{
    Diamonds = 11,
    Prestige = 12,
    Coins = 13,
    Energy = 21,

    /// <summary>These three count as a payment of the sum that comes with them.</summary>
    PayLittle = 100,
    PayMore = 101,
    PayMost = 102,

    /// <summary>The two tickets of the survival game.</summary>
    FirstTicket = 200,
    SecondTicket = 201,
    RenewDailyBags = 300,
}
