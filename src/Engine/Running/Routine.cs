namespace KeepTheLamp.Engine;

/// <summary>
/// Steps that go on over many frames: write an iterator that yields a <see cref="Wait"/> wherever it pauses, and start it
/// with <see cref="Component.StartRoutine"/>.
/// </summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> steps;
    private double due;
    private int frame;

    internal Routine(Component owner, IEnumerator<Wait> steps, string name)
    {
        Owner = owner;
        Name = name;
        this.steps = steps;
    }

    public bool IsOver { get; private set; }

    internal Component Owner { get; }

    internal string Name { get; }

    private Wait Waiting { get; set; }

    /// <summary>Ends the routine. It may call this itself.</summary>
    public void Stop()
    {
        if (IsOver) return;
        IsOver = true;
        Routines.Forget(this);
    }

    /// <summary>Takes the next step if its wait is over.</summary>
    internal void Go(bool atEndOfFrame)
    {
        if (IsOver || Waiting.What == Wait.Kind.EndOfFrame != atEndOfFrame) return;
        try
        {
            if (IsWaitOver()) Go();
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
            Stop();
        }
    }

    internal void Go()
    {
        if (!steps.MoveNext())
        {
            Stop();
            return;
        }
        Waiting = steps.Current;
        frame = Time.FrameCount;
        due = Waiting.Length + (Waiting.What == Wait.Kind.RealSeconds ? Time.RealNow : Time.Now);
    }

    private bool IsWaitOver() => Waiting.What switch
    {
        Wait.Kind.Seconds => Time.Now >= due,
        Wait.Kind.RealSeconds => Time.RealNow >= due,
        Wait.Kind.Until => Waiting.IsOver!(),
        Wait.Kind.NextFrame => Time.FrameCount > frame,
        _ => true,
    };
}
