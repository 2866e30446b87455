namespace KeepTheLamp;

/// <summary>The commands of testers that the server carries out.</summary>
public enum GMOper
{
    Diamonds = 11,
    Prestige = 12,
    Coins = 13,
    Energy = 21,

    /// <summary>This and the next two count as a payment of the given sum.</summary>
    PayLittle = 100,
    PayMore = 101,
    PayMost = 102,

    /// <summary>This and the next one give a pass of the survival game.</summary>
    FirstTicket = 200,
    SecondTicket = 201,
    RenewDailyBags = 300,
}
