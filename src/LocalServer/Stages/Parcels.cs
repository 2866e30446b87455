namespace KeepTheLamp.LocalServer;

/// <summary>Draws from the shelf of surprises: one a day is free.</summary>
internal sealed class Parcels : Topic
{
    public int freeDay;

    internal int FreeToday => freeDay == Today.Stamp ? 0 : 1;
}
