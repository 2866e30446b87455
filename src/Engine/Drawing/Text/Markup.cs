using System.Globalization;
using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>A letter or small picture of a text with all that its tags say about it.</summary>
/// <param name="Color">Null for the colour of the whole text.</param>
internal readonly record struct Letter(int Code, float Size, bool IsBold, Color? Color, Picture? Picture = null);

/// <summary>
/// Reads <c>&lt;color=red&gt;</c>, <c>&lt;color=#00aeff&gt;</c>, <c>&lt;size=35&gt;</c>, <c>&lt;b&gt;</c> and
/// <c>&lt;sprite="NumFont" index=3&gt;</c> or <c>name="day_EN_US"</c>. A tag that is never closed holds to the end, and what is
/// no tag is text.
/// </summary>
public sealed class Markup
{
    // Larger sizes are refused, since drawing one huge letter can take half a minute.
    private const float LargestSize = 500;

    // The plain names, in tones that can be read on dark card.
    private static readonly Dictionary<string, Color> names = new()
    {
        ["red"] = Engine.Color.Parse("#f0573f"), ["green"] = Engine.Color.Parse("#7fc95f"), ["blue"] = Engine.Color.Parse("#5fa8dc"),
        ["yellow"] = Engine.Color.Parse("#ffd58a"), ["orange"] = Engine.Color.Parse("#f5a93a"), ["purple"] = Engine.Color.Parse("#b48ad0"),
        ["white"] = Engine.Color.Parse("#fbf6e9"), ["black"] = Engine.Color.Parse("#12151d"), ["grey"] = Engine.Color.Parse("#93a0a6"),
    };

    private readonly List<Letter> letters = [];
    private readonly Stack<Letter> outer = new();
    private Letter look;

    private Markup(TextStyle style) => look = new Letter(0, style.Size, style.IsBold, null);

    /// <summary>The same text with nothing in it that could be a tag, for names within a text with markup.</summary>
    public static string Escape(string text) => text.Replace("<", "<\u200b");

    internal static List<Letter> Read(string text, TextStyle style)
    {
        var markup = new Markup(style);
        for (var at = 0; at < text.Length;)
        {
            if (style.HasMarkup && text[at] == '<' && text.IndexOf('>', at) is > 0 and var end
                && markup.Tag(text.AsSpan(at + 1, end - at - 1)))
            {
                at = end + 1;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(at), out var letter, out var length);
            at += length;
            if (letter.Value is not ('\u200b' or '\r')) markup.letters.Add(markup.look with { Code = letter.Value });
        }
        return markup.letters;
    }

    private bool Tag(ReadOnlySpan<char> tag)
    {
        if (tag is "/color" or "/size" or "/b")
        {
            if (outer.TryPop(out var before)) look = before;
            return true;
        }
        var value = tag[(tag.IndexOf('=') + 1)..].Trim('"');
        if (tag is "b") return Open(look with { IsBold = true });
        if (tag.StartsWith("color=")) return ReadColor(value) is { } color && Open(look with { Color = color });
        if (tag.StartsWith("size=")) return ReadSize(value) is { } size && Open(look with { Size = size });
        return tag.StartsWith("sprite=") && AddPicture(tag);
    }

    private bool Open(Letter inner)
    {
        outer.Push(look);
        look = inner;
        return true;
    }

    private static Color? ReadColor(ReadOnlySpan<char> value)
    {
        var text = value.ToString();
        return names.TryGetValue(text.ToLowerInvariant(), out var known) || Engine.Color.TryParse(text, out known) ? known : null;
    }

    private float? ReadSize(ReadOnlySpan<char> value)
    {
        var isShare = value is [.., '%'];
        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) || !(number > 0))
            return null;
        return MathF.Min(isShare ? look.Size * number / 100 : number, LargestSize);
    }

    /// <summary>The pictures of a sheet such as "NumFont" lie in a folder of its name.</summary>
    private bool AddPicture(ReadOnlySpan<char> tag)
    {
        var parts = tag.ToString().Split(['=', ' ', '"'], StringSplitOptions.RemoveEmptyEntries);
        if (parts is not ["sprite", var sheet, "index" or "name", var name]) return false;
        if (Resources.Load<Picture>($"Font/{sheet}/{name}") is not { } picture) return false;

        letters.Add(look with { Picture = picture });
        return true;
    }
}
