namespace KeepTheLamp.LocalServer;

internal static class Amount
{
    /// <summary>A count stops at the largest number instead of going round to below zero.</summary>
    public static int Plus(this int count, long more) => int.CreateSaturating(count + more);
}
