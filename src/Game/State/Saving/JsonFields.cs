using System.Text.Json;

namespace KeepTheLamp;

/// <summary>
/// An object of the saved game that is being written or read. The same lines of a record do both. If a key is missing in the file, a single
/// value becomes <c>missing</c>, and records and lists stay as they are.
/// </summary>
public sealed class JsonFields
{
    public delegate void Element<T>(JsonFields json, ref T item);

    private readonly FieldNotes? notes;
    private JsonElement source;

    private JsonFields(FieldNotes notes) => this.notes = notes;

    private JsonFields(JsonElement source) => this.source = source;

    public bool IsReading => notes == null;

    /// <param name="spare">Old notes whose memory is used again. The notes of a large game take more of it than its file.</param>
    public static FieldNotes TakeNotes(IJsonSerializable record, FieldNotes? spare = null)
    {
        var notes = spare ?? new FieldNotes();
        notes.Clear();
        notes.BeginRecord();
        record.Fields(new JsonFields(notes));
        notes.EndRecord();
        return notes;
    }

    /// <exception cref="FormatException">The text isn't what <see cref="TakeNotes"/> makes of this record.</exception>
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
        if (notes != null) notes.Flag(key, value);
        else value = Has(key, out var found) ? found.GetBoolean() : missing;
    }

    public void Field(string key, ref int value, int missing = 0)
    {
        if (notes != null) notes.Number(key, value);
        else value = Has(key, out var found) ? found.GetInt32() : missing;
    }

    public void Field(string key, ref uint value)
    {
        if (notes != null) notes.Number(key, value);
        else value = Has(key, out var found) ? found.GetUInt32() : 0;
    }

    public void Field(string key, ref long value, long missing = 0)
    {
        if (notes != null) notes.Number(key, value);
        else value = Has(key, out var found) ? found.GetInt64() : missing;
    }

    public void Field(string key, ref float value, float missing = 0)
    {
        // JSON can't hold infinity or NaN, and one such number must not make the whole save unreadable.
        if (notes != null) notes.Number(key, float.IsFinite(value) ? value : missing);
        else value = Has(key, out var found) ? found.GetSingle() : missing;
    }

    public void Field(string key, ref string value, string missing = "")
    {
        if (notes != null) notes.Text(key, value);
        else value = (Has(key, out var found) ? found.GetString() : null) ?? missing;
    }

    public void Field(string key, ref Vector3 value, Vector3 missing = default)
    {
        if (notes != null) notes.Vector(key, value);
        else value = Has(key, out var found) ? new Vector3(Axis(found, "x"), Axis(found, "y"), Axis(found, "z")) : missing;
    }

    public void Record(string key, IJsonSerializable record) => Record(key, record.Fields);

    public void Record(string key, Action<JsonFields> fields)
    {
        if (notes != null)
        {
            notes.BeginRecord(key);
            fields(this);
            notes.EndRecord();
        }
        else if (Has(key, out var found))
        {
            var outer = source;
            source = found;
            fields(this);
            source = outer;
        }
    }

    /// <param name="keep">Which items are kept. The others are neither written nor read.</param>
    public void Records<T>(string key, List<T> list, Predicate<T>? keep = null) where T : IJsonSerializable, new() =>
        Objects(key, list, (json, ref item) => (item ??= new T()).Fields(json), keep);

    /// <param name="fields">Names the fields of one item. An item that stays null is left out.</param>
    public void Objects<T>(string key, List<T> list, Element<T> fields, Predicate<T>? keep = null)
    {
        if (notes != null)
        {
            notes.BeginList(key);
            for (var i = 0; i < list.Count; i++)
            {
                var item = list[i];
                if (keep != null && !keep(item)) continue;

                notes.BeginRecord();
                fields(this, ref item);
                notes.EndRecord();
            }
            notes.EndList();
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
        if (notes != null)
        {
            notes.BeginList(key);
            foreach (var text in list) notes.Text(null, text);
            notes.EndList();
        }
        else if (Has(key, out var found)) list.AddRange(found.EnumerateArray().Select(text => text.GetString() ?? ""));
    }

    public void Numbers(string key, List<short> list)
    {
        if (notes != null)
        {
            notes.BeginList(key);
            foreach (var number in list) notes.Number(null, number);
            notes.EndList();
        }
        else if (Has(key, out var found)) list.AddRange(found.EnumerateArray().Select(number => (short)number.GetInt32()));
    }

    /// <summary>Writes or reads a list of flags as an object in which every flag has the same name. The names mean nothing.</summary>
    public void Flags(string key, List<bool> flags)
    {
        if (notes != null)
        {
            notes.BeginRecord(key);
            foreach (var flag in flags) notes.Flag("a", flag);
            notes.EndRecord();
        }
        else if (Has(key, out var found))
            flags.AddRange(found.EnumerateObject().Select(flag => flag.Value.ValueKind == JsonValueKind.True));
    }

    private static float Axis(JsonElement vector, string key) => vector.TryGetProperty(key, out var found) ? found.GetSingle() : 0;

    private bool Has(string key, out JsonElement found) => source.TryGetProperty(key, out found);
}
