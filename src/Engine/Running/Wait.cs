namespace KeepTheLamp.Engine;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    internal enum Kind { NextFrame, EndOfFrame, Seconds, RealSeconds, Until }

    private Wait(Kind kind, float seconds = 0, Func<bool>? isOver = null)
    {
        What = kind;
        Length = seconds;
        IsOver = isOver;
    }

    public static Wait NextFrame => default;

    /// <summary>Until this frame has been drawn.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    internal Kind What { get; }

    internal float Length { get; }

    internal Func<bool>? IsOver { get; }

    /// <summary>In game time, which stands still while the game is paused.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>Until <paramref name="isOver"/> says so. It is asked once a frame.</summary>
    public static Wait Until(Func<bool> isOver) => new(Kind.Until, 0, isOver);

    public static Wait For(Routine routine) => new(Kind.Until, 0, () => routine.IsOver);
}
