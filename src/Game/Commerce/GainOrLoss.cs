namespace KeepTheLamp;

/// <summary>Whether money or a special item is gained or lost, in the numbers of the messages to the server.</summary>
public static class GainOrLoss
{
    public const int Gained = 1;
    public const int UsedUp = 2;
}
