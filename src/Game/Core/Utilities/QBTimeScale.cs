namespace KeepTheLamp;

/// <summary>
/// Stops the game clock until all who have stopped it let it go on, so that closing one of two windows doesn't start it again.
/// </summary>
public sealed class QBTimeScale : Singleton<QBTimeScale>
{
    private float mNormalTimeScale = 1;
    private int mPauseLockNum;

    public static QBTimeScale instance => Instance;

    public void Pause()
    {
        mPauseLockNum++;
        Time.Scale = 0;
    }

    public void Resume()
    {
        mPauseLockNum = Math.Max(0, mPauseLockNum - 1);
        if (mPauseLockNum == 0) Time.Scale = mNormalTimeScale;
    }

    /// <summary>Sets how fast the clock runs while it isn't stopped.</summary>
    public void SetTimeScale(float newScale)
    {
        mNormalTimeScale = newScale;
        if (mPauseLockNum == 0) Time.Scale = newScale;
    }

    /// <summary>Lets the clock run, whoever has stopped it.</summary>
    public void Clear()
    {
        mPauseLockNum = 0;
        Time.Scale = mNormalTimeScale;
    }
}
