namespace KeepTheLamp.Engine.Trees;

/// <summary>A moment in game time until which a task waits.</summary>
internal readonly struct Deadline(double at)
{
    /// <summary>The sum of many short frames can be a little less than the time that has passed.</summary>
    private const double Rounding = 1e-5;

    public bool HasCome => Time.Now >= at - Rounding;

    public static Deadline In(float seconds) => new(Time.Now + seconds);
}
