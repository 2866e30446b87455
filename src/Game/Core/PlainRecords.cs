using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace KeepTheLamp;

/// <summary>
/// Tells the serializer how to fill the game's own records. By itself it compiles two methods for each of their many
/// hundred fields, which was a third of the time that reading all tables took. Records with attributes are still its own.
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
        // An enumeration stands in the documents as its number, and fields take the number as well.
        var member = record.CreateJsonPropertyInfo(type.IsEnum ? type.GetEnumUnderlyingType() : type, name);
        member.Get = get;
        member.Set = set;
        record.Properties.Add(member);
    }
}
