using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Debugging;

namespace KeepTheLamp;

/// <summary>
/// Stops a script after a second, so that it can't block the game. The interpreter asks its debugger before each instruction whether to go
/// on, and this class is that debugger.
/// </summary>
[NoScripts]
internal sealed class Patience : IDebugger
{
    private const int Milliseconds = 1000;

    /// <summary>
    /// How many bytes a single instruction may take. A text that is doubled again and again would else soon fill the memory.
    /// </summary>
    private const long MostMemory = 64 << 20;

    private int instructions;
    private long end;
    private long allocated;

    public void Begin() =>
        (end, allocated) = (Environment.TickCount64 + Milliseconds, GC.GetAllocatedBytesForCurrentThread());

    public bool IsPauseRequested()
    {
        // Only now and then, since looking at the clock takes longer than an instruction.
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
