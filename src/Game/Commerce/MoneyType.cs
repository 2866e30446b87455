namespace KeepTheLamp;

/// <summary>The three kinds of money, as the tables and the server number them.</summary>
public static class MoneyType
{
    public const short Diamonds = 1;
    public const short Coins = 2;
    public const short Prestige = 3;
}
