/*
 * Finds task classes by reflection and keeps them by their short name, without the namespace.
 */
using System.Reflection;

namespace KeepTheLamp.Engine.Trees;

/// <summary>All classes of tasks, by the names that tree files use.</summary>
internal static class TaskTypes
{
    private static readonly Dictionary<string, Type> types = [];

    static TaskTypes() => Add(typeof(TaskTypes).Assembly);

    public static IEnumerable<string> Names => types.Keys;

    public static void Add(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            // Abstract bases can't be instantiated, so they are left out. A later class of the
            // same name replaces the earlier one.
            if (type.IsSubclassOf(typeof(TreeTask)) && !type.IsAbstract) types[type.Name] = type;
        }
    }

    public static Type? Find(string name) => types.GetValueOrDefault(name);
}
