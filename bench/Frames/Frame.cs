namespace KeepTheLamp.Bench;

/// <summary>One frame in the window, by the moments at which its parts began and ended.</summary>
/// <param name="Before">The last picture was shown. Until the step begins, the bot thinks.</param>
/// <param name="Recorded">From here on the card draws, and the window waits for its beat.</param>
internal readonly record struct Frame(string Scene, string Doing, Moment Before, Moment Begun, Moment Stepped, Moment Recorded,
    Moment Shown)
{
    /// <summary>Milliseconds from one picture to the next.</summary>
    public double Whole => Shown.Wall - Before.Wall;

    /// <summary>Milliseconds in which the game's thread worked on the step and the recording.</summary>
    public double Own => Recorded.Processor - Begun.Processor;

    public override string ToString() => $"{Whole,5:0.0} ms = bot {Part(Before, Begun)} + step {Part(Begun, Stepped)} "
        + $"+ recording {Part(Stepped, Recorded)} + showing {Part(Recorded, Shown)}; compiling {Shown.Compiling - Before.Compiling:0}, "
        + $"collecting {Shown.Collecting - Before.Collecting:0}; {Doing}";

    private static string Part(Moment from, Moment to) => $"{to.Wall - from.Wall:0} ({to.Processor - from.Processor:0})";
}
