namespace KeepTheLamp;

public static class Utile
{
    /// <summary>The nearest whole number; halves go away from zero.</summary>
    public static int RoundToInt(float number) => (int)MathF.Round(number, MidpointRounding.AwayFromZero);
}
