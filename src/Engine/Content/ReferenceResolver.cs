/*
 * Collects references that are still text while a file is read, and fills them in later, when
 * objects further down the file exist too. Add keeps each text with its setter; Resolve looks up
 * an object, component or method and hands it to that setter. The Find methods throw a
 * FormatException for a text that leads nowhere, and Resolve passes its message to complain. Calls
 * of Add belong before Resolve, and a setter must not call Add, since that would change the list
 * during the loop.
 */
using System.Reflection;
using System.Xml.Linq;

namespace KeepTheLamp.Engine;

/// <summary>
/// Finds the objects and methods that the fields of a template name, once the whole file is read. A path is looked for below the
/// object that names it, then below each object above that one.
/// </summary>
internal sealed class ReferenceResolver(IReadOnlyList<SceneObject> roots, Action<XObject, SceneObject?, string> complain)
{
    private readonly List<(Type Type, string Text, Action<object?> Set, SceneObject Owner, XObject At, string Field)> open = [];

    public static bool Takes(Type type) => type.IsAssignableTo(typeof(EngineObject)) || type == typeof(Binding);

    public void Add(Type type, string text, Action<object?> set, SceneObject owner, XObject at, string field) =>
        open.Add((type, text, set, owner, at, field));

    public void Resolve()
    {
        foreach (var (type, text, set, owner, at, field) in open)
        {
            // Inside the loop, so that after a failed lookup the remaining references are still
            // set. The failed field keeps its value, because its setter isn't called.
            try
            {
                set(type == typeof(Binding) ? FindMethod(text, owner) : FindPart(type, text, owner));
            }
            catch (FormatException fault)
            {
                complain(at, owner, $"{field}: {fault.Message}");
            }
        }
    }

    private EngineObject FindPart(Type type, string path, SceneObject owner)
    {
        var found = FindObject(path, owner)
            ?? throw new FormatException($"there is no object \"{path}\" here" + Nearest.Hint(path, NamesAround(owner)));
        if (type == typeof(SceneObject)) return found;
        return found.GetComponent(type) ?? throw new FormatException($"\"{path}\" has no {type.Name}");
    }

    private SceneObject? FindObject(string path, SceneObject owner)
    {
        if (path == ".") return owner;
        // The nearest match wins. For an owner Tab inside Bag, "Bag/Close" matches at Bag, where
        // FromName cuts off "Bag/" and looks for "Close".
        for (var above = owner; above is not null; above = above.Parent)
        {
            if (above.Find(path) is { } found) return found;
            if (FromName(above, path) is { } named) return named;
        }
        // Roots that aren't above the owner are reached only by a path that begins with their
        // name.
        return roots.Select(root => FromName(root, path)).FirstOrDefault(found => found is not null);
    }

    private static SceneObject? FromName(SceneObject start, string path)
    {
        if (path == start.Name) return start;
        // The slash is part of the comparison, so that "Bags/Close" doesn't match an object named
        // Bag.
        return path.StartsWith(start.Name + "/", StringComparison.Ordinal) ? start.Find(path[(start.Name.Length + 1)..]) : null;
    }

    /// <summary>
    /// Finds a method such as "BagDialog.OnClickTab(2)". The component is on the object, above it, or anywhere in the file.
    /// </summary>
    private Binding FindMethod(string text, SceneObject owner)
    {
        // "BagDialog.OnClickTab(2)" becomes "BagDialog.OnClickTab" and "2". Splitting here first
        // keeps a dot in the argument out of the split below. Without a parenthesis the argument
        // is null, which asks for a method without parameters.
        var (call, argument) = text.TrimEnd(')').Split('(', 2) is [var name, var value] ? (name, value) : (text, null);
        if (call.Split('.') is not [var typeName, var methodName]) throw new FormatException($"\"{text}\" should be Component.Method");

        var type = ComponentTypes.Find(typeName)
            ?? throw new FormatException($"there is no component {typeName}" + Nearest.Hint(typeName, ComponentTypes.Names));
        var target = FindComponent(type, owner) ?? throw new FormatException($"no {typeName} here");
        var methods = target.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public);
        // Overloads with equally many parameters aren't told apart: the first one found decides
        // what type the argument is parsed as.
        var method = Array.Find(methods, method => method.Name == methodName && method.GetParameters().Length == (argument is null ? 0 : 1))
            ?? throw new FormatException(
                $"{typeName} has no public method {methodName} that takes {(argument is null ? "nothing" : "one value")}"
                + Nearest.Hint(methodName, methods.Select(known => known.Name)));
        return argument is null
            ? new Binding(target, method)
            : new Binding(target, method, FieldValue.Parse(method.GetParameters()[0].ParameterType, argument));
    }

    private Component? FindComponent(Type type, SceneObject owner)
    {
        for (var above = owner; above is not null; above = above.Parent)
        {
            if (above.GetComponent(type) is { } found) return found;
        }
        return roots.SelectMany(root => root.GetComponentsBelow<Component>(inactiveToo: true)).FirstOrDefault(type.IsInstanceOfType);
    }

    private static IEnumerable<string> NamesAround(SceneObject owner)
    {
        for (var above = owner; above is not null; above = above.Parent)
        {
            foreach (var child in above.Children) yield return child.Name;
        }
    }
}
