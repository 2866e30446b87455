using System.Reflection;

namespace KeepTheLamp.Engine;

/// <summary>Every component class by its simple name, as templates write it.</summary>
public static class ComponentTypes
{
    private static readonly Dictionary<string, Type> types = [];

    static ComponentTypes() => Add(typeof(ComponentTypes).Assembly);

    public static IEnumerable<string> Names => types.Keys;

    /// <summary>Makes the components of an assembly known, and its tree tasks with them.</summary>
    public static void Add(Assembly assembly)
    {
        Trees.TaskTypes.Add(assembly);
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericTypeDefinition) types[type.Name] = type;
        }
    }

    public static Type? Find(string name) => types.GetValueOrDefault(name);
}
