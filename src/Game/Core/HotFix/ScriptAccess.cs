using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>
/// What scripts may look into: the game, the engine and the messages, except for what keeps them out. Objects of other
/// classes can be handed on, but not opened.
/// </summary>
[NoScripts]
internal static class ScriptAccess
{
    public const BindingFlags Own =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    private static readonly Assembly[] ours = [typeof(ScriptAccess).Assembly, typeof(World).Assembly, typeof(Pb.BagItem).Assembly];

    /// <summary>They bring addresses from the server, and lie where the attribute isn't known.</summary>
    private static readonly Type[] closedMessages = [typeof(Pb.GameConfigVersionResponse), typeof(Pb.GameLoginResponse), typeof(Pb.Wire)];

    private static readonly Lazy<Dictionary<string, Type>> classes = new(() => ours
        .SelectMany(assembly => assembly.GetTypes())
        .Append(typeof(Vector2))
        .Where(type => type is { IsNested: false, IsGenericTypeDefinition: false } && IsOpen(type))
        .DistinctBy(type => type.Name)
        .ToDictionary(type => type.Name));

    /// <param name="name">Without its namespace; "SoundManger.FX" for one within another.</param>
    /// <exception cref="ScriptRuntimeException">There is none that scripts may use.</exception>
    public static Type Get(string name)
    {
        var names = name.Split('.');
        var type = classes.Value.GetValueOrDefault(names[0]);
        foreach (var inner in names[1..]) type = type?.GetNestedType(inner, BindingFlags.Public | BindingFlags.NonPublic);
        return type != null && IsOpen(type) ? type : throw new ScriptRuntimeException($"scripts have no class \"{name}\"");
    }

    public static bool IsOpen(Type type) =>
        IsOpen((MemberInfo)type) && !closedMessages.Contains(type) && (type.DeclaringType is { } outer ? IsOpen(outer)
            : type.IsArray || type.Namespace is "System.Numerics" or "System.Collections.Generic" || ours.Contains(type.Assembly));

    /// <summary>Whether it is open in itself, whatever its class is. What a closed property is made of is closed with it.</summary>
    public static bool IsOpen(MemberInfo member) =>
        !member.IsDefined(typeof(NoScriptsAttribute)) && (PropertyOf(member) is not { } property || IsOpen(property));

    private static PropertyInfo? PropertyOf(MemberInfo member) => Array.Find(
        member.DeclaringType?.GetProperties(Own) ?? [],
        property => property.GetMethod == member || property.SetMethod == member || member.Name == $"<{property.Name}>k__BackingField");
}
