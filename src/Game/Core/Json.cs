using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace KeepTheLamp;

/// <summary>
/// Reads and writes records as JSON: public fields by their exact names, enumerations as numbers. Unknown members are passed over, absent
/// ones keep the value that the record starts with.
/// </summary>
[NoScripts]
public static class Json
{
    private static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = JsonTypeInfoResolver.Combine(new PlainRecords(), new DefaultJsonTypeInfoResolver()),
    };

    /// <exception cref="FormatException">Names the document, the line and the field.</exception>
    public static T Read<T>(string document, string text) => (T)Read(typeof(T), document, text);

    /// <exception cref="FormatException">Names the document, the line and the field.</exception>
    public static object Read(Type record, string document, string text)
    {
        try
        {
            return JsonSerializer.Deserialize(text, record, options) ?? throw new FormatException($"{document}: empty");
        }
        catch (JsonException fault)
        {
            throw new FormatException($"{document}, line {fault.LineNumber + 1}, {fault.Path}: {fault.Message}", fault);
        }
    }

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, options);
}
