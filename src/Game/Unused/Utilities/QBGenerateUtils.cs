using System.Globalization;
using System.Text.RegularExpressions;

namespace KeepTheLamp;

/// <summary>Writes any text in plain letters, each character as \u and four digits, and reads it back.</summary>
public static partial class QBGenerateUtils
{
    public static string String2Unicode(string source) =>
        string.Concat(source.Select(character => $"\\u{(int)character:x4}"));

    /// <summary>Reads such a text. Characters that aren't written that way stay as they are.</summary>
    public static string Unicode2String(string source) =>
        Escape().Replace(source,
            escape => ((char)int.Parse(escape.Groups[1].ValueSpan, NumberStyles.HexNumber, CultureInfo.InvariantCulture)).ToString());

    [GeneratedRegex(@"\\u([0-9a-fA-F]{4})")]
    private static partial Regex Escape();
}
