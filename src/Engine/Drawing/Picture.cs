using System.Globalization;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace KeepTheLamp.Engine;

/// <summary>
/// A piece of vector art. One that says <c>data-border="24"</c> keeps its edges of that width when it is stretched (one
/// number for all sides, or left, bottom, right and top), and <c>data-pivot="46,86"</c> is the point by which it hangs in a
/// scene, from the upper left; else its middle.
/// </summary>
public class Picture : Asset
{
    private readonly Task<SKPicture>? art;

    private protected Picture(Vector2 size) => Size = size;

    internal Picture(Vector2 size, SKPicture art) : this(size) => this.art = Task.FromResult(art);

    private Picture(XmlReader svg, Task<SKPicture> art)
    {
        this.art = art;
        Size = ReadSize(svg);
        if (svg.GetAttribute("data-border") is { } border) Border = Border.Parse(border);
        if (svg.GetAttribute("data-pivot") is { } pivot) Pivot = FieldValue.Pair(pivot) / Size * new Vector2(1, -1) + Vector2.UnitY;
    }

    /// <summary>In its own pixels, of which 100 are one unit of the world.</summary>
    public Vector2 Size { get; }

    public Border Border { get; }

    /// <summary>The point that stands where the object is, as a share from the lower left.</summary>
    public Vector2 Pivot { get; } = new(0.5f);

    /// <summary>
    /// Whether the picture is part of an actor: it has been shown within a <see cref="SortingGroup"/> of the actors' layer.
    /// </summary>
    internal bool IsOfFigure { get; set; }

    /// <summary>The drawing. This waits if it is still being read.</summary>
    internal SKPicture Art => art!.GetAwaiter().GetResult();

    /// <summary>Draws the picture without the atlas. Any thread may call this.</summary>
    /// <param name="size">In whole pixels.</param>
    [NoScripts]
    public SKImage ToPixels(Vector2 size)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(size.X / Size.X, size.Y / Size.Y);
        surface.Canvas.DrawPicture(Art);
        return surface.Snapshot();
    }

    /// <summary>
    /// Reads an SVG file. The size is known at once. The drawing itself is read in the background, since the reader needs a while to get
    /// going: a template that names a picture has it ready by the time it is shown.
    /// </summary>
    /// <exception cref="FormatException">Names the file, the line and the fault.</exception>
    [NoScripts]
    internal static Picture Read(string path, byte[] file)
    {
        // A copy, since the background reads these bytes later, and they must be those that were checked here.
        var own = file.ToArray();
        using var xml = XmlReader.Create(new MemoryStream(own), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit });
        var lines = (IXmlLineInfo)xml;
        try
        {
            xml.MoveToContent();
            if (xml.LocalName != "svg") throw new FormatException($"it begins with <{xml.LocalName}>, not with <svg>");
            var art = new Task<SKPicture>(() => Draw(own));
            var picture = new Picture(xml, art);
            do Check(xml);
            while (xml.Read());
            art.Start(TaskScheduler.Default);
            return picture;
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

        static float Number(string text) =>
            float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    /// <summary>Refuses pictures that name files or addresses: the drawing library would open them.</summary>
    [NoScripts]
    private static void Check(XmlReader element)
    {
        if (element.LocalName.Equals("style", StringComparison.OrdinalIgnoreCase))
            throw new FormatException("a picture has no style sheet");
        if (element.GetAttribute("d") is { } outline) CheckOutline(outline);
        while (element.MoveToNextAttribute())
        {
            var value = element.Value;
            var leadsOut = element.LocalName.Equals("href", StringComparison.OrdinalIgnoreCase)
                ? !value.StartsWith('#')
                : value.Contains('\\') || value.Replace(" ", "").Replace("url(#", "").Contains("url(", StringComparison.OrdinalIgnoreCase);
            if (leadsOut) throw new FormatException($"\"{value}\" names something outside the picture");
        }
    }

    private static void CheckOutline(string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        if (path is null) throw new FormatException($"\"{outline}\" is no outline");
    }

    [NoScripts]
    private static SKPicture Draw(byte[] file)
    {
        // Only the drawing is kept. The document around it is not needed again.
        var svg = new SKSvg();
        return svg.Load(new MemoryStream(file))!;
    }
}
