/*
 * Turns the text of a template's attribute into a value of the type that its field has. Parse
 * tries the types with a notation of their own first, then enums and assets, and leaves the rest
 * to the conversions of .NET. Numbers are read with the invariant culture, so "1.5" means the same
 * on any machine. Text that does not fit ends in a FormatException, which ObjectReader catches and
 * logs with its place.
 */
using System.Globalization;

namespace KeepTheLamp.Engine;

/// <summary>Reads the value of a field from its text in a template.</summary>
internal static class FieldValue
{
    /// <exception cref="FormatException">Says what is wrong with the text.</exception>
    public static object Parse(Type type, string text)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        // An XML parser turns a raw line break in an attribute into a space, so templates write a
        // backslash and an n instead.
        if (type == typeof(string)) return text.Replace("\\n", "\n");
        if (type == typeof(float)) return Number(text);
        if (type == typeof(bool)) return bool.TryParse(text, out var yes) ? yes : throw Wrong(text, "neither true nor false");
        if (type == typeof(Vector2)) return Pair(text);
        if (type == typeof(Color)) return Color.Parse(text);
        if (type == typeof(Border)) return Border.Parse(text);
        if (type.IsEnum) return ParseEnum(type, text);
        if (type.IsAssignableTo(typeof(Asset)))
            return Resources.Load(type, text) ?? throw new FormatException(Resources.WhyMissing(type, text));

        // For a byte, "300" overflows; it is reported as a FormatException like any other bad
        // text, because callers catch nothing else.
        try
        {
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or InvalidCastException)
        {
            throw Wrong(text, $"no {type.Name}");
        }
    }

    public static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && !float.IsNaN(number)
            ? number
            : throw Wrong(text, "no number");

    /// <summary>"3,4"; one number stands for both.</summary>
    public static Vector2 Pair(string text)
    {
        var numbers = Numbers(text);
        return numbers.Length switch
        {
            1 => new Vector2(numbers[0]),
            2 => new Vector2(numbers[0], numbers[1]),
            _ => throw Wrong(text, "not two numbers"),
        };
    }

    /// <summary>
    /// Split keeps empty parts, so "3,,4" fails in Number instead of passing as two numbers.
    /// </summary>
    public static float[] Numbers(string text) => Array.ConvertAll(text.Split(','), Number);

    private static object ParseEnum(Type type, string text) =>
        Enum.TryParse(type, text, out var value)
            ? value
            : throw new FormatException($"\"{text}\" is no {type.Name}" + Nearest.Hint(text, Enum.GetNames(type)));

    private static FormatException Wrong(string text, string what) => new($"\"{text}\" is {what}");
}
