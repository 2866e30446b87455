namespace KeepTheLamp.Engine.Trees;

/// <summary>A moment in game time.</summary>
internal readonly struct Deadline(double at)
{
    /// <summary>Six frames of a sixtieth make a tenth of a second, however they are rounded.</summary>
    private const double Rounding = 1e-5;

    public bool HasCome => Time.Now >= at - Rounding;

    public static Deadline In(float seconds) => new(Time.Now + seconds);
}
