namespace KeepTheLamp.Engine;

/// <summary>The clocks of the running game, in seconds.</summary>
public static class Time
{
    public const float FixedDelta = 0.02f;

    /// <summary>0 stops fixed steps, waits in game time and scaled tweens; everything else goes on.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Game time since the last frame.</summary>
    public static float Delta { get; private set; }

    public static float RealDelta { get; private set; }

    /// <summary>Game time since the start.</summary>
    public static double Now { get; private set; }

    public static double RealNow { get; private set; }

    public static int FrameCount { get; private set; }

    internal static void Advance(float realDelta)
    {
        RealDelta = realDelta;
        Delta = realDelta * Scale;
        RealNow += RealDelta;
        Now += Delta;
        FrameCount++;
    }

    internal static void Reset()
    {
        Scale = 1;
        (Delta, RealDelta, Now, RealNow, FrameCount) = (0, 0, 0, 0, 0);
    }
}
