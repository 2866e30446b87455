using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>
/// Runs hot-fix scripts. They can use the objects of the game, but nothing else of the machine, and can't block the game for long.
/// A script can call:
/// <code>
/// hotfix("Cook", "Stir", function(self, times) ... end)      -- does the work of Cook.Stir from now on
/// hotfix("Cook", "Stir(int, bool)", function(self, ...) end) -- one of several methods of this name
/// hotfix("Cook", "new", function(self) ... end)              -- follows on the constructor
/// base(times)                                                -- within a fix: what the class above does
/// game.Cook.Instance.spoon                                   -- any class, with its static members
/// cook["Serve&lt;Soup&gt;"](cook, 2)                         -- a method that is told a type
/// game.Vector2(1, 2)                                         -- a new object
/// </code>
/// </summary>
[NoScripts]
internal sealed class ScriptRoom
{
    // More than any sensible script needs. Each level takes much of the program's own stack.
    private const int MostNestedCalls = 50;

    private readonly Script script = new(CoreModules.Preset_HardSandbox);
    private readonly Patience patience = new();
    private Func<DynValue[], object?>? callBase;
    private int nestedCalls;

    public ScriptRoom(Action<string, string, Closure> install)
    {
        script.Options.DebugPrint = text => Log.Info("[Script] " + text);
        script.AttachDebugger(patience);
        script.Globals["hotfix"] = install;
        script.Globals["base"] = DynValue.NewCallback((_, given) => ScriptObject.Guarded(() => callBase == null
            ? throw new ScriptRuntimeException("\"base\" works within a fix only")
            : ScriptValue.ToScript(callBase(given.GetArray()))));
        script.Globals["game"] = new Table(script)
        {
            MetaTable = new Table(script)
            {
                ["__index"] = DynValue.NewCallback((_, given) => ScriptClass.Show(ScriptAccess.Get(given[1].CastToString()))),
            },
        };
    }

    public static string Explain(Exception fault) => fault is InterpreterException { DecoratedMessage: { } where } ? where : fault.Message;

    public void Run(string text) => Enter(() => script.DoString(text, codeFriendlyName: "chunk"), null);

    public DynValue Call(Closure function, object?[] arguments, Func<DynValue[], object?>? callBase) =>
        Enter(() => function.Call(Array.ConvertAll(arguments, ScriptValue.ToScript)), callBase);

    // A script may call a method that another script has replaced, and so on.
    private DynValue Enter(Func<DynValue> run, Func<DynValue[], object?>? newBase)
    {
        if (nestedCalls == MostNestedCalls) throw new ScriptRuntimeException("the scripts call each other without end");
        if (nestedCalls == 0) patience.Begin();

        var outerBase = callBase;
        callBase = newBase;
        nestedCalls++;
        try
        {
            return run();
        }
        finally
        {
            nestedCalls--;
            callBase = outerBase;
        }
    }
}
