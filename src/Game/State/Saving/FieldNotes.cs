using System.Buffers;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace KeepTheLamp;

/// <summary>
/// The values of a record's fields at one moment. Taking such notes is much faster than writing JSON, so a frame only takes notes:
/// another thread writes the JSON while the game goes on and changes the record.
/// </summary>
public sealed class FieldNotes
{
    private readonly List<Note> notes = [];

    private enum Kind : byte { Flag, Whole, Fraction, Text, Vector, Record, EndOfRecord, List, EndOfList }

    internal void Clear() => notes.Clear();

    /// <param name="key">The field's name; null for an element of a list, here and below.</param>
    internal void Flag(string? key, bool value) => notes.Add(new Note(Kind.Flag, key, value ? 1 : 0));

    internal void Number(string? key, long value) => notes.Add(new Note(Kind.Whole, key, value));

    internal void Number(string? key, float value) => notes.Add(new Note(Kind.Fraction, key, Vector: new Vector3(value, 0, 0)));

    internal void Text(string? key, string value) => notes.Add(new Note(Kind.Text, key, Text: value));

    internal void Vector(string key, Vector3 value) => notes.Add(new Note(Kind.Vector, key, Vector: value));

    internal void BeginRecord(string? key = null) => notes.Add(new Note(Kind.Record, key));

    internal void EndRecord() => notes.Add(new Note(Kind.EndOfRecord));

    internal void BeginList(string key) => notes.Add(new Note(Kind.List, key));

    internal void EndList() => notes.Add(new Note(Kind.EndOfList));

    /// <param name="spare">An old buffer to use again. A new one for each save would be a megabyte of garbage.</param>
    /// <returns>UTF-8.</returns>
    public ArrayBufferWriter<byte> ToJson(ArrayBufferWriter<byte>? spare = null)
    {
        var text = spare ?? new ArrayBufferWriter<byte>();
        text.ResetWrittenCount();
        using var writer = new Utf8JsonWriter(text, new JsonWriterOptions { SkipValidation = true });
        foreach (ref readonly var note in CollectionsMarshal.AsSpan(notes)) Write(note, writer);
        return text;
    }

    private static void Write(in Note note, Utf8JsonWriter writer)
    {
        if (note.Key != null) writer.WritePropertyName(note.Key);
        switch (note.Kind)
        {
            case Kind.Flag: writer.WriteBooleanValue(note.Number != 0); break;
            case Kind.Whole: writer.WriteNumberValue(note.Number); break;
            case Kind.Fraction: WriteNumber(note.Vector.X, writer); break;
            case Kind.Vector:
                writer.WriteStartObject();
                WriteAxis("x", note.Vector.X, writer);
                WriteAxis("y", note.Vector.Y, writer);
                WriteAxis("z", note.Vector.Z, writer);
                writer.WriteEndObject();
                break;
            case Kind.Text: writer.WriteStringValue(note.Text); break;
            case Kind.Record: writer.WriteStartObject(); break;
            case Kind.EndOfRecord: writer.WriteEndObject(); break;
            case Kind.List: writer.WriteStartArray(); break;
            case Kind.EndOfList: writer.WriteEndArray(); break;
        }
    }

    private static void WriteAxis(string key, float value, Utf8JsonWriter writer)
    {
        if (value == 0 || !float.IsFinite(value)) return;

        writer.WritePropertyName(key);
        WriteNumber(value, writer);
    }

    /// <summary>Writes whole numbers as such, which is faster: most numbers of a large game are whole.</summary>
    private static void WriteNumber(float value, Utf8JsonWriter writer)
    {
        if (value == (int)value) writer.WriteNumberValue((int)value);
        else writer.WriteNumberValue(value);
    }

    /// <param name="Vector">The value of a vector. A single fraction is stored as its X.</param>
    private readonly record struct Note(Kind Kind, string? Key = null, long Number = 0, string? Text = null, Vector3 Vector = default);
}
