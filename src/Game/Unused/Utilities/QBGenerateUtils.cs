using System.Globalization;
using System.Text.RegularExpressions;

namespace KeepTheLamp;

/// <summary>Texts in plain letters: each character as \u and four digits.</summary>
public static partial class QBGenerateUtils
{
    public static string String2Unicode(string source) =>
        string.Concat(source.Select(character => $"\\u{(int)character:x4}"));

    /// <summary>What isn't written that way stays as it is.</summary>
    public static string Unicode2String(string source) =>
        Escape().Replace(source,
            escape => ((char)int.Parse(escape.Groups[1].ValueSpan, NumberStyles.HexNumber, CultureInfo.InvariantCulture)).ToString());

    [GeneratedRegex(@"\\u([0-9a-fA-F]{4})")]
    private static partial Regex Escape();
}
