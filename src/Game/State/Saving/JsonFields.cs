using System.Buffers;
using System.Text.Json;

namespace KeepTheLamp;

/// <summary>
/// The object of the saved game that is being written or read. A record names its fields and never asks which of the two.
/// Keys that are missing give <c>missing</c> to a single value, and leave records and lists as they are.
/// </summary>
public sealed class JsonFields
{
    public delegate void Element<T>(JsonFields json, ref T item);

    private readonly Utf8JsonWriter? writer;
    private JsonElement source;

    private JsonFields(Utf8JsonWriter writer) => this.writer = writer;

    private JsonFields(JsonElement source) => this.source = source;

    public bool IsReading => writer == null;

    /// <param name="spare">To be filled anew: a large game is saved often, and each time it would be a megabyte of garbage.</param>
    /// <returns>UTF-8.</returns>
    public static ArrayBufferWriter<byte> Write(IJsonSerializable record, ArrayBufferWriter<byte>? spare = null)
    {
        var text = spare ?? new ArrayBufferWriter<byte>();
        text.ResetWrittenCount();
        using var writer = new Utf8JsonWriter(text, new JsonWriterOptions { SkipValidation = true });
        writer.WriteStartObject();
        record.Fields(new JsonFields(writer));
        writer.WriteEndObject();
        return text;
    }

    /// <exception cref="FormatException">The text isn't what <see cref="Write"/> makes of this record.</exception>
    public static void Read(byte[] text, IJsonSerializable record)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            record.Fields(new JsonFields(document.RootElement));
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            throw new FormatException("The saved game has another shape: " + fault.Message, fault);
        }
    }

    public void Field(string key, ref bool value, bool missing = false)
    {
        if (writer != null) writer.WriteBoolean(key, value);
        else value = Has(key, out var found) ? found.GetBoolean() : missing;
    }

    public void Field(string key, ref int value, int missing = 0)
    {
        if (writer != null) writer.WriteNumber(key, value);
        else value = Has(key, out var found) ? found.GetInt32() : missing;
    }

    public void Field(string key, ref uint value)
    {
        if (writer != null) writer.WriteNumber(key, value);
        else value = Has(key, out var found) ? found.GetUInt32() : 0;
    }

    public void Field(string key, ref long value, long missing = 0)
    {
        if (writer != null) writer.WriteNumber(key, value);
        else value = Has(key, out var found) ? found.GetInt64() : missing;
    }

    public void Field(string key, ref float value, float missing = 0)
    {
        // JSON has no word for what comes of a division by zero, and one such number must not cost the whole game.
        if (writer != null) WriteNumber(key, float.IsFinite(value) ? value : missing);
        else value = Has(key, out var found) ? found.GetSingle() : missing;
    }

    public void Field(string key, ref string value, string missing = "")
    {
        if (writer != null) writer.WriteString(key, value);
        else value = (Has(key, out var found) ? found.GetString() : null) ?? missing;
    }

    public void Field(string key, ref Vector3 value, Vector3 missing = default)
    {
        if (writer != null)
        {
            writer.WriteStartObject(key);
            WriteAxis("x", value.X);
            WriteAxis("y", value.Y);
            WriteAxis("z", value.Z);
            writer.WriteEndObject();
        }
        else value = Has(key, out var found) ? new Vector3(Axis(found, "x"), Axis(found, "y"), Axis(found, "z")) : missing;
    }

    public void Record(string key, IJsonSerializable record) => Record(key, record.Fields);

    public void Record(string key, Action<JsonFields> fields)
    {
        if (writer != null)
        {
            writer.WriteStartObject(key);
            fields(this);
            writer.WriteEndObject();
        }
        else if (Has(key, out var found))
        {
            var outer = source;
            source = found;
            fields(this);
            source = outer;
        }
    }

    /// <param name="keep">What else is left out, in the file as in the list.</param>
    public void Records<T>(string key, List<T> list, Predicate<T>? keep = null) where T : IJsonSerializable, new() =>
        Objects(key, list, (json, ref item) => (item ??= new T()).Fields(json), keep);

    /// <param name="fields">Names the fields of one item. An item that stays null is left out.</param>
    public void Objects<T>(string key, List<T> list, Element<T> fields, Predicate<T>? keep = null)
    {
        if (writer != null)
        {
            writer.WriteStartArray(key);
            for (var i = 0; i < list.Count; i++)
            {
                var item = list[i];
                if (keep != null && !keep(item)) continue;

                writer.WriteStartObject();
                fields(this, ref item);
                writer.WriteEndObject();
            }
            writer.WriteEndArray();
        }
        else if (Has(key, out var found))
        {
            var outer = source;
            foreach (var element in found.EnumerateArray())
            {
                source = element;
                T item = default!;
                fields(this, ref item);
                if (item != null && (keep == null || keep(item))) list.Add(item);
            }
            source = outer;
        }
    }

    public void Texts(string key, List<string> list)
    {
        if (writer != null)
        {
            writer.WriteStartArray(key);
            foreach (var text in list) writer.WriteStringValue(text);
            writer.WriteEndArray();
        }
        else if (Has(key, out var found)) list.AddRange(found.EnumerateArray().Select(text => text.GetString() ?? ""));
    }

    public void Numbers(string key, List<short> list)
    {
        if (writer != null)
        {
            writer.WriteStartArray(key);
            foreach (var number in list) writer.WriteNumberValue(number);
            writer.WriteEndArray();
        }
        else if (Has(key, out var found)) list.AddRange(found.EnumerateArray().Select(number => (short)number.GetInt32()));
    }

    /// <summary>An object in which every flag has the same name. Nobody looks at the names.</summary>
    public void Flags(string key, List<bool> flags)
    {
        if (writer != null)
        {
            writer.WriteStartObject(key);
            foreach (var flag in flags) writer.WriteBoolean("a", flag);
            writer.WriteEndObject();
        }
        else if (Has(key, out var found))
            flags.AddRange(found.EnumerateObject().Select(flag => flag.Value.ValueKind == JsonValueKind.True));
    }

    private void WriteAxis(string key, float value)
    {
        if (value != 0 && float.IsFinite(value)) WriteNumber(key, value);
    }

    /// <summary>Fractions take long to write, and in a large game most numbers are whole.</summary>
    private void WriteNumber(string key, float value)
    {
        if (value == (int)value) writer!.WriteNumber(key, (int)value);
        else writer!.WriteNumber(key, value);
    }

    private static float Axis(JsonElement vector, string key) => vector.TryGetProperty(key, out var found) ? found.GetSingle() : 0;

    private bool Has(string key, out JsonElement found) => source.TryGetProperty(key, out found);
}
