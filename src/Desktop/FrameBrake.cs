namespace KeepTheLamp.Desktop;

/// <summary>
/// Limits the frames a second to those of the display. It is needed where the driver doesn't wait for the display by itself.
/// </summary>
internal sealed class FrameBrake
{
    // A little faster than the display. A driver that does wait then always waits longer than this, and no frame is missed.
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
