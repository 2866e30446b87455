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
    private static readonly Assembly[] ours = [typeof(ScriptAccess).Assembly, typeof(World).Assembly, typeof(Pb.BagItem).Assembly];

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
        return type ?? throw new ScriptRuntimeException($"scripts have no class \"{name}\"");
    }

    public static bool IsOpen(Type type) =>
        IsOpen((MemberInfo)type) && (type.DeclaringType is { } outer ? IsOpen(outer)
            : type.IsArray || type.Namespace is "System.Numerics" or "System.Collections.Generic" || ours.Contains(type.Assembly));

    public static bool IsOpen(MemberInfo member) => !member.IsDefined(typeof(NoScriptsAttribute));
}
