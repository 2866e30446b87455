using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace KeepTheLamp.Desktop;

/// <summary>
/// Compiles the game's methods in the background, or loads those that were compiled ahead of time. Else that would happen at each method's
/// first call, and the first dialog or fight would stutter.
/// </summary>
public static class HeadStart
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    private static readonly Assembly[] game =
        [typeof(World).Assembly, typeof(GlobalConfig).Assembly, typeof(LocalServer.Connection).Assembly];

    /// <summary>
    /// The runtime notes which methods a run needs, and at the next start prepares them in that order on a thread of its own.
    /// That includes generic methods and those of libraries.
    /// </summary>
    public static void RepeatTheLastRun()
    {
        ProfileOptimization.SetProfileRoot(App.DataFolder);
        ProfileOptimization.StartProfile("start.cache");
    }

    public static void Begin() => new Thread(Prepare) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    /// <summary>Prepares all methods of the game at once, on this thread. Measurements of speed begin with it.</summary>
    public static void Prepare()
    {
        var types = game.SelectMany(assembly => assembly.GetTypes());
        foreach (var method in types.SelectMany(type => type.GetMembers(Own)).OfType<MethodBase>())
        {
            // Generic methods can only be compiled once their types are known.
            if (method.ContainsGenericParameters || method.DeclaringType!.ContainsGenericParameters || method.GetMethodBody() == null)
                continue;
            try
            {
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
            }
            catch (Exception)
            {
                // A method that can't be compiled throws again when it is called.
            }
        }
    }
}
