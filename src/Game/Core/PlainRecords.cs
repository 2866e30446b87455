using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace KeepTheLamp;

/// <summary>
/// Tells the JSON library how to read the game's records. By itself, the library compiles two methods for each of their many
/// hundred fields, which takes a third of the time for reading all tables. Records with attributes are left to the library.
/// </summary>
[NoScripts]
internal sealed class PlainRecords : IJsonTypeInfoResolver
{
    private const BindingFlags Members = BindingFlags.Public | BindingFlags.Instance;

    public JsonTypeInfo? GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        if (!IsPlainRecord(type)) return null;

        var record = JsonTypeInfo.CreateJsonTypeInfo(type, options);
        record.CreateObject = () => Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields(Members))
            Add(record, field.FieldType, field.Name, field.GetValue, field.SetValue);
        foreach (var property in type.GetProperties(Members).Where(property => property.GetSetMethod() != null))
            Add(record, property.PropertyType, property.Name, property.GetValue, property.SetValue);
        return record;
    }

    private static bool IsPlainRecord(Type type) =>
        type.Assembly == typeof(PlainRecords).Assembly && type is { IsClass: true, IsArray: false }
        && !type.GetMembers(Members).Any(member => member.IsDefined(typeof(JsonAttribute)));

    private static void Add(JsonTypeInfo record, Type type, string name, Func<object, object?> get, Action<object, object?> set)
    {
        // In the documents, an enumeration is a number. A field of that type can be set to the number.
        var member = record.CreateJsonPropertyInfo(type.IsEnum ? type.GetEnumUnderlyingType() : type, name);
        member.Get = get;
        member.Set = set;
        record.Properties.Add(member);
    }
}
