namespace KeepTheLamp;

/// <summary>Which way money or a special item goes, as the messages to the server number it.</summary>
public static class GainOrLoss
{
    public const int Gained = 1;
    public const int UsedUp = 2;
}
