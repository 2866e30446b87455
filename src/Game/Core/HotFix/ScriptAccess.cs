using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>
/// Decides what scripts can use: the classes of the game, the engine and the messages, except those with <see cref="NoScriptsAttribute"/>.
/// Objects of other classes can be passed on, but their members can't be used.
/// </summary>
[NoScripts]
internal static class ScriptAccess
{
    public const BindingFlags Own =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    private static readonly Assembly[] ours = [typeof(ScriptAccess).Assembly, typeof(World).Assembly, typeof(Pb.BagItem).Assembly];

    /// <summary>Messages with addresses from the server, which scripts can't use. Their project doesn't know the attribute.</summary>
    private static readonly Type[] closedMessages = [typeof(Pb.GameConfigVersionResponse), typeof(Pb.GameLoginResponse), typeof(Pb.Wire)];

    private static readonly Lazy<Dictionary<string, Type>> classes = new(() => ours
        .SelectMany(assembly => assembly.GetTypes())
        .Append(typeof(Vector2))
        .Where(type => type is { IsNested: false, IsGenericTypeDefinition: false } && IsOpen(type))
        .DistinctBy(type => type.Name)
        .ToDictionary(type => type.Name));

    /// <param name="name">The name without its namespace; "SoundManger.FX" for a class within another one.</param>
    /// <exception cref="ScriptRuntimeException">There is no such class that scripts can use.</exception>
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

    /// <summary>Whether scripts can use a member, if its class allows them. The methods of a closed property are closed too.</summary>
    public static bool IsOpen(MemberInfo member) =>
        !member.IsDefined(typeof(NoScriptsAttribute)) && (PropertyOf(member) is not { } property || IsOpen(property));

    private static PropertyInfo? PropertyOf(MemberInfo member) => Array.Find(
        member.DeclaringType?.GetProperties(Own) ?? [],
        property => property.GetMethod == member || property.SetMethod == member || member.Name == $"<{property.Name}>k__BackingField");
}
