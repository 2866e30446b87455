namespace KeepTheLamp.Desktop;

/// <summary>
/// Says how much time each frame covers. Frames are shown in the steady beat of the display, but their measured times jitter by a
/// millisecond or two, which would look like a stutter, so the beat counts. Frames that keep no beat get the time that they took.
/// </summary>
internal sealed class FramePace
{
    // In seconds. A longer gap was a pause and not part of the game.
    private const double LongestStep = 0.1;

    // After so many frames in the beat of the display, it is no coincidence any more.
    private const int FramesToTrust = 30;

    // Displays are a little faster or slower than they say. This share of the difference is made up in each frame.
    private const double CatchUp = 0.02;

    private double last = double.NaN;
    private double behind;
    private int framesOnBeat;

    public void Restart(double now) => (last, behind) = (now, 0);

    /// <param name="beat">Seconds from one picture of the display to the next.</param>
    /// <returns>The seconds that the next frame covers.</returns>
    public float Next(double now, double beat)
    {
        var passed = double.IsNaN(last) ? beat : Math.Clamp(now - last, 0, LongestStep);
        last = now;

        var even = Math.Max(1, Math.Round(passed / beat)) * beat + CatchUp * behind;
        behind += passed - even;
        if (Math.Abs(behind) < beat / 4) framesOnBeat = Math.Min(framesOnBeat + 1, FramesToTrust);
        else (framesOnBeat, behind) = (0, 0);

        return (float)(framesOnBeat == FramesToTrust ? even : passed);
    }
}
