using System.Globalization;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace KeepTheLamp.Engine;

/// <summary>
/// A piece of vector art. One that says <c>data-border="24"</c> keeps its edges of that width when it is stretched:
/// one number for all sides, or left, bottom, right and top.
/// </summary>
public sealed class Picture : Asset
{
    private readonly Task<SKPicture> art;

    private Picture(Vector2 size, Border border, Task<SKPicture> art)
    {
        Size = size;
        Border = border;
        this.art = art;
    }

    /// <summary>In its own pixels, of which 100 are one unit of the world.</summary>
    public Vector2 Size { get; }

    public Border Border { get; }

    /// <summary>Waits for the reader where it is not done yet.</summary>
    internal SKPicture Art => art.GetAwaiter().GetResult();

    /// <summary>
    /// Knows its measures at once. The drawing itself is read in the background, since the reader needs a while to get
    /// going: a template that names a picture has it ready by the time it is shown.
    /// </summary>
    /// <exception cref="FormatException">Names the file, the line and the fault.</exception>
    internal static Picture Read(string path, byte[] file)
    {
        using var xml = XmlReader.Create(new MemoryStream(file), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit });
        var lines = (IXmlLineInfo)xml;
        try
        {
            xml.MoveToContent();
            if (xml.LocalName != "svg") throw new FormatException($"it begins with <{xml.LocalName}>, not with <svg>");
            var size = ReadSize(xml);
            var border = xml.GetAttribute("data-border") is { } text ? Border.Parse(text) : default;
            while (xml.Read())
            {
                if (xml.GetAttribute("d") is { } outline) Check(outline);
            }
            return new Picture(size, border, Task.Run(() => Draw(file)));
        }
        catch (Exception fault) when (fault is XmlException or FormatException)
        {
            throw new FormatException($"{path}.svg, line {lines.LineNumber}: {fault.Message}", fault);
        }
    }

    private static Vector2 ReadSize(XmlReader xml)
    {
        var numbers = (xml.GetAttribute("viewBox") ?? throw new FormatException("the <svg> has no viewBox"))
            .Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return numbers.Length == 4 && Number(numbers[2]) is > 0 and var width && Number(numbers[3]) is > 0 and var height
            ? new Vector2(width, height)
            : throw new FormatException("a viewBox holds left, top, width and height");

        static float Number(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    private static void Check(string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        if (path is null) throw new FormatException($"\"{outline}\" is no outline");
    }

    private static SKPicture Draw(byte[] file)
    {
        // Whoever holds the drawing keeps it alive; the document around it is not needed again.
        var svg = new SKSvg();
        return svg.Load(new MemoryStream(file))!;
    }
}
