using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace KeepTheLamp.Desktop;

/// <summary>
/// Gets the game's methods ready to run in the background: compiles them, or loads those that were compiled ahead of time.
/// Else that would happen at each method's first call, and the first dialog or fight would stutter.
/// </summary>
public static class HeadStart
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    private static readonly Assembly[] game =
        [typeof(World).Assembly, typeof(GlobalConfig).Assembly, typeof(LocalServer.Connection).Assembly];

    /// <summary>
    /// The runtime notes which methods a run needs, and at the next start prepares them in that order on a thread of its own.
    /// That reaches what is generic and what lies in libraries, too.
    /// </summary>
    public static void RepeatTheLastRun()
    {
        ProfileOptimization.SetProfileRoot(App.DataFolder);
        ProfileOptimization.StartProfile("start.cache");
    }

    public static void Begin() => new Thread(Prepare) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    /// <summary>The same on this thread, for who wants to measure the game as it runs afterwards.</summary>
    public static void Prepare()
    {
        var types = game.SelectMany(assembly => assembly.GetTypes());
        foreach (var method in types.SelectMany(type => type.GetMembers(Own)).OfType<MethodBase>())
        {
            // What is generic has to wait for whoever says of what.
            if (method.ContainsGenericParameters || method.DeclaringType!.ContainsGenericParameters || method.GetMethodBody() == null)
                continue;
            try
            {
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
            }
            catch (Exception)
            {
                // Whoever calls it will hear of the fault.
            }
        }
    }
}
