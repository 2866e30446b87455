namespace KeepTheLamp.Desktop;

/// <summary>
/// Times frames by the beat in which the screen shows them. Their measured times jitter by a millisecond or two,
/// which the eye would see as stutter.
/// </summary>
/// <param name="beat">Seconds from one picture to the next.</param>
internal sealed class FramePace(double beat)
{
    // A longer gap was a pause and not part of the game.
    private const double LongestStep = 0.1;

    private double last = double.NaN;
    private double ahead;

    public void Restart(double now)
    {
        last = now;
        ahead = 0;
    }

    /// <returns>The seconds that the next frame covers.</returns>
    public float Next(double now)
    {
        if (double.IsNaN(last)) Restart(now - beat);
        var passed = Math.Min(now - last, LongestStep) - ahead;
        last = now;

        var even = Math.Max(1, Math.Round(passed / beat)) * beat;
        // Too far from any beat: the screen keeps none, or the game fell behind.
        var step = Math.Abs(even - passed) < beat / 4 ? even : Math.Max(0, passed);
        ahead = step - passed;
        return (float)step;
    }
}
