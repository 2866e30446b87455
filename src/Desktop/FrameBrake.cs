namespace KeepTheLamp.Desktop;

/// <summary>Where the display doesn't hold the game back, nothing else would keep it from drawing a thousand pictures a second.</summary>
internal sealed class FrameBrake
{
    // A little faster than the display. One that does hold the game back then always comes first, and no beat is missed.
    private const double ShareOfBeat = 0.97;

    private double due;

    /// <param name="beat">Seconds from one picture of the display to the next.</param>
    /// <returns>The seconds to wait after a picture that was shown now.</returns>
    public double Wait(double now, double beat)
    {
        due = Math.Max(due + ShareOfBeat * beat, now - beat);
        return Math.Max(0, due - now);
    }
}
