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

    private int instructions;
    private long end;

    public void Begin() => end = Environment.TickCount64 + Milliseconds;

    public bool IsPauseRequested()
    {
        // Looking at the clock each time would take longer than the script does.
        if ((++instructions & 0x3ff) == 0 && Environment.TickCount64 > end)
            throw new ScriptRuntimeException($"it was still running after {Milliseconds} ms");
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
