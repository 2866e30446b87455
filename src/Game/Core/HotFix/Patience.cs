using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Debugging;

namespace KeepTheLamp;

/// <summary>
/// Stops a script that holds up the game. The interpreter asks its debugger before each instruction whether to go on,
/// wherever the script is, and this debugger says no after a second.
/// </summary>
[NoScripts]
internal sealed class Patience : IDebugger
{
    private const int Milliseconds = 1000;

    /// <summary>For a single instruction. A text that doubles again and again fills any memory within a few of them.</summary>
    private const long MostMemory = 64 << 20;

    private int instructions;
    private long end;
    private long allocated;

    public void Begin() =>
        (end, allocated) = (Environment.TickCount64 + Milliseconds, GC.GetAllocatedBytesForCurrentThread());

    public bool IsPauseRequested()
    {
        // Looking at the clock each time would take longer than the script does.
        if ((++instructions & 0x3ff) == 0 && Environment.TickCount64 > end)
            throw new ScriptRuntimeException($"it was still running after {Milliseconds} ms");

        var before = allocated;
        allocated = GC.GetAllocatedBytesForCurrentThread();
        if (allocated - before > MostMemory) throw new ScriptRuntimeException($"one step took {(allocated - before) >> 20} MB of memory");
        return false;
    }

    public DebuggerAction GetAction(int ip, SourceRef sourceref) => new() { Action = DebuggerAction.ActionType.Run };

    public bool SignalRuntimeException(ScriptRuntimeException ex) => false;

    public DebuggerCaps GetDebuggerCaps() => 0;

    public List<DynamicExpression> GetWatchItems() => [];

    public void SetDebugService(DebugService debugService) { }

    public void SetSourceCode(SourceCode sourceCode) { }

    public void SetByteCode(string[] byteCode) { }

    public void SignalExecutionEnded() { }

    public void Update(WatchType watchType, IEnumerable<WatchItem> items) { }

    public void RefreshBreakpoints(IEnumerable<SourceRef> refs) { }
}
