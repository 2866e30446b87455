using System.Collections;
using System.Reflection;

namespace KeepTheLamp.Engine;

/// <summary>The data fields of a component or record class: what templates may set and copies carry.</summary>
[NoScripts]
public sealed class FieldMap
{
    private static readonly Dictionary<Type, FieldMap> maps = [];

    private readonly Dictionary<string, DataField> byName;

    private FieldMap(Type type)
    {
        var fields = type.GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => !field.IsInitOnly)
            .Select(field => new DataField(field.Name, field.FieldType, field.GetValue, field.SetValue));
        var properties = type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
            .Where(property => property.IsDefined(typeof(FieldAttribute)))
            .Select(property => new DataField(property.Name, property.PropertyType, property.GetValue, property.SetValue));
        Fields = [.. fields, .. properties];
        byName = Fields.ToDictionary(field => field.Name);
    }

    public IReadOnlyList<DataField> Fields { get; }

    public static FieldMap Of(Type type)
    {
        if (!maps.TryGetValue(type, out var map)) maps[type] = map = new FieldMap(type);
        return map;
    }

    public DataField? Find(string name) => byName.GetValueOrDefault(name);
}

[NoScripts]
public sealed record DataField(string Name, Type Type, Func<object, object?> Get, Action<object, object?> Set)
{
    /// <summary>Numbers, texts, colours and assets can be shared; all else may hold references into its tree.</summary>
    public bool IsPlain { get; } = IsPlainType(Type);

    public static bool IsPlainType(Type type) =>
        type.IsValueType || type == typeof(string) || typeof(Asset).IsAssignableFrom(type) || typeof(Delegate).IsAssignableFrom(type);

    /// <summary>What one entry of a list or array field is; null for other fields.</summary>
    public Type? ItemType { get; } =
        Type.IsArray ? Type.GetElementType()
        : typeof(IList).IsAssignableFrom(Type) && Type.IsGenericType ? Type.GetGenericArguments()[0]
        : null;
}
