using System.Reflection;

namespace KeepTheLamp.Engine;

/// <summary>All classes of components, by the names that templates use.</summary>
public static class ComponentTypes
{
    private static readonly Dictionary<string, Type> types = [];

    static ComponentTypes() => Add(typeof(ComponentTypes).Assembly);

    public static IEnumerable<string> Names => types.Keys;

    /// <summary>Adds the components and the tree tasks of an assembly.</summary>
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
