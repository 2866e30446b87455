using System.Reflection;
using HarmonyLib;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>
/// Replaces methods of the game by script functions. This works for any method without <see cref="NoScriptsAttribute"/>, without a line in
/// its class. Methods that aren't replaced are not slowed down.
/// </summary>
[NoScripts]
public static class HotFixes
{
    private static readonly Dictionary<MethodBase, HotFix> installed = [];
    private static readonly Harmony patcher = new("KeepTheLamp");
    private static ScriptRoom? room;

    /// <summary>
    /// Runs a script, which replaces methods. If the script fails, the methods that it had replaced until then stay replaced.
    /// </summary>
    public static void Run(string name, string script)
    {
        if (room == null)
        {
            room = new ScriptRoom(Install);
            World.AtReset(TakeBackAll);
        }
        try
        {
            room.Run(script);
        }
        catch (Exception fault)
        {
            Log.Error($"The script \"{name}\" failed: {ScriptRoom.Explain(fault)}");
        }
    }

    internal static DynValue Call(Closure function, object?[] arguments) =>
        room?.Call(function, arguments, null) ?? throw new InvalidOperationException("The scripts were taken back.");

    internal static void TakeBackAll()
    {
        foreach (var method in installed.Keys) patcher.Unpatch(method, HarmonyPatchType.All, patcher.Id);
        installed.Clear();
        room = null;
    }

    private static void Install(string className, string method, Closure function)
    {
        var target = MethodNames.Find(className, method);
        var isNew = !installed.ContainsKey(target);
        installed[target] = new HotFix(target, function, room!);
        if (!isNew) return;

        if (target is ConstructorInfo) patcher.Patch(target, postfix: Hook(nameof(AfterConstructor)));
        else patcher.Patch(
            target, prefix: Hook(((MethodInfo)target).ReturnType == typeof(void) ? nameof(InsteadOfAction) : nameof(InsteadOfFunction)));
    }

    private static HarmonyMethod Hook(string name) => new(typeof(HotFixes).GetMethod(name, BindingFlags.Static | BindingFlags.NonPublic)!);

    /// <returns>Whether the original method has to run after all.</returns>
    private static bool Replace(MethodBase method, object? self, object?[] arguments, out object? result)
    {
        result = null;
        if (!installed.TryGetValue(method, out var fix)) return true;
        try
        {
            result = fix.Call(self, arguments);
            return false;
        }
        catch (Exception fault)
        {
            Log.Error($"The hot fix of {MethodNames.Of(method)} failed and is taken back: {ScriptRoom.Explain(fault)}");
            // After any other exception, the interpreter can't be used any more.
            if (fault is InterpreterException) TakeBack(method);
            else TakeBackAll();
            return true;
        }
    }

    private static void TakeBack(MethodBase method)
    {
        installed.Remove(method);
        patcher.Unpatch(method, HarmonyPatchType.All, patcher.Id);
    }

    // The patching library knows by the names of these parameters what to pass.
    private static bool InsteadOfAction(MethodBase __originalMethod, object? __instance, object?[] __args) =>
        Replace(__originalMethod, __instance, __args, out _);

    private static bool InsteadOfFunction(MethodBase __originalMethod, object? __instance, object?[] __args, ref object? __result)
    {
        var runsItself = Replace(__originalMethod, __instance, __args, out var result);
        if (!runsItself) __result = result;
        return runsItself;
    }

    private static void AfterConstructor(MethodBase __originalMethod, object? __instance, object?[] __args) =>
        Replace(__originalMethod, __instance, __args, out _);
}
