/*
 * Checks the SVG pictures in three ways: they load without a logged error, outlined ones stay
 * inside their canvas, and they consist only of paths with straight edges. The canvas test draws
 * each picture with a margin around its viewBox and counts the solid pixels out there, while the
 * card test reads the XML without drawing. Findings go into the inherited faults under the
 * picture's name.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace KeepTheLamp.Tests.Content;

/// <summary>What content/Img/README.md asks of every picture, as far as a machine can tell.</summary>
public sealed partial class ArtTests : TableCheck
{
    /// <summary>
    /// Width of the strip drawn around the canvas to look for overhang, in viewBox units and in
    /// pixels alike.
    /// </summary>
    private const int Margin = 8;

    private static IEnumerable<string> Art =>
        TestTables.Folder.Files.Where(file => file.EndsWith(".svg", StringComparison.OrdinalIgnoreCase));

    [Test]
    public void All_pictures_can_be_read()
    {
        Resources.Folder = TestTables.Folder;
        using var log = new HeardLog();
        // Load takes a path without its extension, so the four characters of ".svg" are cut off.
        // The picture itself is dropped, because only the logged errors matter.
        foreach (var file in Art) Resources.Load<Picture>(file[..^4]);
        foreach (var error in log.Errors) faults.Add("Art", error);
    }

    [Test]
    public void No_outline_is_cut_off_by_the_canvas()
    {
        foreach (var file in Art.Where(HasOutline))
        {
            var beyond = PixelsBeyondCanvas(File.ReadAllText(TestTables.Folder.Find(file[..^4], ".svg")!));
            faults.Need(file, beyond == 0, $"{beyond} pixels of it lie beyond its viewBox");
        }
    }

    /// <summary>The game's pictures look like cut card, which has straight edges and flat colours.</summary>
    [Test]
    public void All_art_is_cut_from_card()
    {
        foreach (var file in Art)
        foreach (var part in XElement.Load(Path.Combine(TestTables.Folder.Root, file)).Descendants())
        {
            // Descendants leaves out the svg element itself. Allowing only g and path also keeps
            // out gradients, circles and text.
            faults.Need(file, part.Name.LocalName is "g" or "path", $"<{part.Name.LocalName}> is no card");
            // A g has no d attribute and is matched as an empty text, which passes.
            faults.Need(file, !Curve().IsMatch((string?)part.Attribute("d") ?? ""), "has a curve");
        }
    }

    private static bool HasOutline(string file) =>
        file.StartsWith("Img/Actor/") || file.StartsWith("Img/Item/") || file.StartsWith("Img/Weapon/") || file.StartsWith("Img/Symbol/");

    private static int PixelsBeyondCanvas(string svg)
    {
        // Drawn with a wider view, the picture shows what lies outside its frame. A part of an outline may lie there.
        var size = ViewBox().Match(svg);
        // ViewBox matches only a frame that starts at 0 0 and has whole numbers. With any other
        // frame the groups are empty and int.Parse throws, which fails the test.
        var (width, height) = (int.Parse(size.Groups[1].Value), int.Parse(size.Groups[2].Value));
        // The view begins 8 units earlier on both axes, so the picture's own corner lands on pixel
        // 8, 8.
        using var picture =
            new SKSvg().FromSvg(ViewBox().Replace(svg, $"viewBox=\"{-Margin} {-Margin} {width + 2 * Margin} {height + 2 * Margin}\""))!;
        using var pixels = new SKBitmap(width + 2 * Margin, height + 2 * Margin);
        using var canvas = new SKCanvas(pixels);
        // Difference shuts out the canvas and one more pixel around it, so a softened edge doesn't
        // count as overhang. At a width of 100 the columns 7 to 108 are closed, which leaves 7
        // columns on either side.
        canvas.ClipRect(new SKRect(Margin - 1, Margin - 1, width + Margin + 1, height + Margin + 1), SKClipOperation.Difference);
        canvas.DrawPicture(picture);
        // Alpha goes up to 255, so pixels that are no more than about half opaque are let through.
        return pixels.Pixels.Count(pixel => pixel.Alpha > 128);
    }

    [GeneratedRegex("viewBox=\"0 0 (\\d+) (\\d+)\"")]
    private static partial Regex ViewBox();

    /// <summary>
    /// The path commands for curves and arcs, absolute and relative. The straight ones, M, L, H, V
    /// and Z, stay allowed.
    /// </summary>
    [GeneratedRegex("[CcSsQqTtAa]")]
    private static partial Regex Curve();
}
