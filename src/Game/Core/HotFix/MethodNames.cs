/*
 * Translates between the names that scripts write and the methods and types that reflection knows.
 * HotFixes passes a class and a method name to Find, which compares bare names first and whole
 * signatures second. Split and TypeOf call each other to read type arguments, for ScriptMembers
 * too, while Of goes the other way and names a method for messages.
 */
using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>
/// Finds a method by the name that a script gives: "Stir", "Stir(int, Spoon)" if there are several, "new" for the constructor.
/// </summary>
[NoScripts]
internal static class MethodNames
{
    /// <summary>
    /// Read by type when a signature is written and by value in TypeOf, so no two types may share a
    /// short name.
    /// </summary>
    private static readonly Dictionary<Type, string> shortNames = new()
    {
        [typeof(bool)] = "bool", [typeof(byte)] = "byte", [typeof(short)] = "short", [typeof(int)] = "int", [typeof(uint)] = "uint",
        [typeof(long)] = "long", [typeof(float)] = "float", [typeof(double)] = "double",
        [typeof(string)] = "string", [typeof(object)] = "object",
    };

    /// <exception cref="ScriptRuntimeException">There is no such method, or more than one.</exception>
    public static MethodBase Find(string className, string name)
    {
        var type = ScriptAccess.Get(className);
        // Own covers what the class itself declares, so an inherited method must be looked up in
        // the class that declares it.
        var methods = type.GetMethods(ScriptAccess.Own).Cast<MethodBase>()
            .Concat(type.GetConstructors(ScriptAccess.Own).Where(constructor => !constructor.IsStatic))
            .Where(method => method is { IsAbstract: false, IsGenericMethodDefinition: false } && ScriptAccess.IsOpen(method)).ToArray();

        MethodBase[] found = [.. methods.Where(method => NameOf(method) == name)];
        // Signature writes no spaces, so "Stir(int, Spoon)" is compared as "Stir(int,Spoon)".
        if (found.Length == 0) found = [.. methods.Where(method => Signature(method) == name.Replace(" ", ""))];
        return found.Length switch
        {
            1 => found[0],
            0 => throw new ScriptRuntimeException($"{className} has no method \"{name}\" of its own that scripts may replace"),
            _ => throw new ScriptRuntimeException($"{className} has several: {string.Join(", ", found.Select(Signature))}"),
        };
    }

    /// <summary>Takes "Open&lt;TipsUI&gt;" apart into the name of the method and the types for which it is called.</summary>
    public static (string Name, Type[] Types) Split(string name) => name.IndexOf('<') is > 0 and var start && name.EndsWith('>')
        ? (name[..start], Array.ConvertAll(name[(start + 1)..^1].Split(','), type => TypeOf(type.Trim())))
        : (name, []);

    public static string Of(MethodBase method) => $"{method.DeclaringType!.Name}.{Signature(method)}";

    /// <summary>
    /// "List&lt;int&gt;" splits into "List" and the type int, which gives the closed list type. A
    /// name that isn't in the table goes to ScriptAccess, which throws for closed classes.
    /// </summary>
    private static Type TypeOf(string name) => Split(name) is ("List", [var element])
        ? typeof(List<>).MakeGenericType(element)
        : shortNames.FirstOrDefault(known => known.Value == name).Key ?? ScriptAccess.Get(name);

    private static string NameOf(MethodBase method) => method is ConstructorInfo ? "new" : method.Name;

    private static string Signature(MethodBase method) =>
        $"{NameOf(method)}({string.Join(',', method.GetParameters().Select(parameter => NameOf(parameter.ParameterType)))})";

    private static string NameOf(Type type)
    {
        // References and nullable values are written as their plain type, so "Stir(int)" fits both
        // Stir(int) and Stir(int?), and Find then reports several.
        if (type.IsByRef) return NameOf(type.GetElementType()!);
        if (type.IsArray) return NameOf(type.GetElementType()!) + "[]";
        if (Nullable.GetUnderlyingType(type) is { } value) return NameOf(value);
        if (!type.IsGenericType) return shortNames.GetValueOrDefault(type, type.Name);

        return $"{type.Name[..type.Name.IndexOf('`')]}<{string.Join(',', type.GetGenericArguments().Select(NameOf))}>";
    }
}
