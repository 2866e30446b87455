using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// A text with a place for every letter, ready to be drawn again and again. Make a new one when the text, its style or its
/// area changes.
/// </summary>
public sealed class TextLayout : IDisposable
{
    /// <summary>How far the letters' feet are above the lower edge of their line, as a share of their size.</summary>
    private const float Foot = 0.12f;

    /// <summary>The colour of outlines.</summary>
    internal static readonly Color Ink = Color.Parse("#12151d");

    private readonly TextLines lines;
    private readonly TextStyle style;

    /// <param name="area">Where the text stands. With a width or height of 0 it takes the room that it needs.</param>
    public TextLayout(string text, TextStyle style, Area area)
    {
        this.style = style;
        lines = TextLines.Fit(Markup.Read(text, style), style, area.Size);
        Bounds = new Area(area.Min + (area.Size - lines.Size) * Share(style), lines.Size);
        Place(area);
    }

    /// <summary>Some letters of one colour.</summary>
    /// <param name="Color">Null for the colour of the whole text.</param>
    internal readonly record struct Part(SKTextBlob Blob, Color? Color);

    /// <summary>The area that the letters cover.</summary>
    public Area Bounds { get; }

    public int LineCount => lines.All.Count;

    /// <summary>True when the text doesn't fit into its area, even in its smallest size. The checks of the content refuse that.</summary>
    public bool IsCut => lines.IsCut;

    /// <summary>True when a word is wider than the area, and is broken.</summary>
    public bool BreaksWord => lines.BreaksWord;

    /// <summary>Where each letter is, pictures included, in the order of the text.</summary>
    public List<Area> LetterAreas { get; } = [];

    internal List<Part> Parts { get; } = [];

    internal List<(Picture Picture, Area Area)> Pictures { get; } = [];

    internal float Outline => style.Outline;

    public void Dispose()
    {
        foreach (var part in Parts) part.Blob.Dispose();
        Parts.Clear();
    }

    /// <summary>
    /// Draws the text with <see cref="LetterPictures"/>. All outlines come first, so that none covers the letter before it.
    /// </summary>
    internal void DrawAsPictures(Painter painter, in Matrix3x2 place, Color color)
    {
        if (Outline > 0) DrawLetters(painter, place, Ink.WithAlpha(color.A), Outline);
        DrawLetters(painter, place, color, outline: 0);
    }

    private void DrawLetters(Painter painter, in Matrix3x2 place, Color color, float outline)
    {
        var count = 0;
        foreach (var line in lines.All)
        for (var i = line.Start; i < line.End; i++)
        {
            var letter = lines.Letters[i];
            var foot = LetterAreas[count++].Min + new Vector2(0, Foot * line.Size);
            var scale = lines.SizeOf(letter) / LetterPictures.Size;
            if (letter.Picture != null || scale <= 0
                || LetterPictures.Get(lines.FaceOf(letter), letter.Code, outline / scale) is not { } shape)
                continue;

            var tint = outline == 0 && letter.Color is { } own ? own.WithAlpha(own.A * color.A) : color;
            painter.Draw(shape.Picture, new Area(foot + shape.Area.Min * scale, shape.Area.Size * scale), place, tint);
        }
    }

    private static Vector2 Share(TextStyle style) => new((int)style.Align / 2f, 1 - (int)style.Height / 2f);

    private void Place(Area area)
    {
        using var run = new LetterRun(Parts);
        var top = Bounds.Max.Y;
        for (var i = 0; i < lines.All.Count; i++)
        {
            var line = lines.All[i];
            if (i > 0) top -= lines.GapAbove(line);
            top -= line.Size;
            PlaceLine(run, line, new Vector2(area.Min.X + (area.Size.X - line.Width) * Share(style).X, top));
        }
    }

    private void PlaceLine(LetterRun run, TextLines.Line line, Vector2 at)
    {
        for (var i = line.Start; i < line.End; i++)
        {
            var letter = lines.Letters[i];
            var (width, size) = (lines.WidthOf(letter), lines.SizeOf(letter));
            var place = at + new Vector2(style.LetterStep * (LetterAreas.Count + 1), 0);
            LetterAreas.Add(new Area(place, new Vector2(width, size)));
            if (letter.Picture is { } picture) Pictures.Add((picture, LetterAreas[^1]));
            else run.Add(lines.FaceOf(letter), size, letter, place + new Vector2(0, Foot * line.Size));
            at.X += width;
        }
    }
}
