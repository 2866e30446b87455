namespace KeepTheLamp;

/// <summary>
/// Stops the game clock until all who have stopped it let it go on, so that closing one of two windows doesn't start it again.
/// </summary>
public sealed class QBTimeScale : Singleton<QBTimeScale>
{
    private float usualScale = 1;
    private int pauses;

    public static QBTimeScale instance => Instance;

    public void Pause()
    {
        pauses++;
        Time.Scale = 0;
    }

    public void Resume()
    {
        pauses = Math.Max(0, pauses - 1);
        if (pauses == 0) Time.Scale = usualScale;
    }

    /// <summary>Sets how fast the clock runs while it isn't stopped.</summary>
    public void SetTimeScale(float newScale)
    {
        usualScale = newScale;
        if (pauses == 0) Time.Scale = newScale;
    }

    /// <summary>Lets the clock run, whoever has stopped it.</summary>
    public void Clear()
    {
        pauses = 0;
        Time.Scale = usualScale;
    }
}
