using System.Text;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>A font of this machine. For letters that it lacks, another one is used.</summary>
public sealed class Font : Asset
{
    private static readonly Dictionary<int, Face> others = [];
    private static Font? standard;

    private readonly Face regular;
    private readonly Face bold;

    private Font(string[] families)
    {
        regular = Find(families, SKFontStyle.Normal);
        bold = Find(families, SKFontStyle.Bold);
    }

    /// <summary>The font of all texts that name no other.</summary>
    public static Font Standard
    {
        get => standard ??= new Font(["Noto Sans CJK SC", "Microsoft YaHei", "PingFang SC"]);
        set => standard = value;
    }

    /// <summary><c>&lt;Font families="Noto Sans CJK SC;Microsoft YaHei"/&gt;</c>: the first one that this machine has.</summary>
    internal static Font Read(string path, byte[] file)
    {
        try
        {
            var element = XElement.Parse(Encoding.UTF8.GetString(file));
            return new Font(((string?)element.Attribute("families") ?? "").Split(';', StringSplitOptions.TrimEntries));
        }
        catch (XmlException fault)
        {
            throw new FormatException($"{path}.font, line {fault.LineNumber}: {fault.Message}", fault);
        }
    }

    internal Face For(int letter, bool isBold)
    {
        var own = isBold ? bold : regular;
        if (own.CanWrite(letter)) return own;
        if (!others.TryGetValue(letter, out var other))
            others[letter] =
                other = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, letter) is { } found ? new Face(found) : own;
        return other;
    }

    private static Face Find(string[] families, SKFontStyle style)
    {
        // For a missing font, the library gives an empty one without a name.
        var found = families.Select(family => SKFontManager.Default.MatchFamily(family, style))
            .FirstOrDefault(face => face?.GlyphCount > 0);
        return new Face(found ?? SKFontManager.Default.MatchCharacter(null, style, ["zh-Hans"], '守') ?? SKTypeface.Default);
    }
}
