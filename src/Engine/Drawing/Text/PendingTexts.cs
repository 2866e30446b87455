/*
 * Queues laid-out texts with their matrix, colour and pixel box until Flush draws them in the
 * order of adding. Meanwhile AreTouchedBy tells whether a box meets one that still waits. A layout
 * disposed before Flush has lost its parts and draws nothing.
 */
using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Texts that wait until all pictures below them are drawn, so that pictures and texts need fewer draw calls.</summary>
internal sealed class PendingTexts(SKCanvas canvas)
{
    private readonly SKPaint fill = new() { IsAntialias = true };
    private readonly SKPaint outline = new() { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
    private readonly List<Pending> pending = [];
    private PixelBox all;

    private readonly record struct Pending(TextLayout Text, Matrix3x2 ToPixels, Color Color, PixelBox Box);

    public int DrawCalls { get; set; }

    public void Add(TextLayout text, in Matrix3x2 toPixels, Color color)
    {
        var box = PixelBox.Around(text.Bounds, toPixels);
        // Flush leaves the old union in place, so the first text after it must start afresh.
        all = pending.Count == 0 ? box : PixelBox.Around(all.Min, all.Max, box.Min, box.Max);
        pending.Add(new Pending(text, toPixels, color, box));
    }

    public bool AreTouchedBy(PixelBox box)
    {
        // The union also spans gaps between texts, so it can only rule a box out.
        if (pending.Count == 0 || !all.Touches(box)) return false;
        for (var i = 0; i < pending.Count; i++)
        {
            if (pending[i].Box.Touches(box)) return true;
        }
        return false;
    }

    public void Flush()
    {
        for (var i = 0; i < pending.Count; i++) Draw(pending[i]);
        pending.Clear();
    }

    private void Draw(in Pending text)
    {
        // Two parts with an outline count as 4, since outline and fill are separate passes.
        DrawCalls += text.Text.Parts.Count * (text.Text.Outline > 0 ? 2 : 1);
        // Letters are made for a y that points down.
        canvas.SetMatrix(Painter.ToSkia(Matrix3x2.CreateScale(1, -1) * text.ToPixels));
        if (text.Text.Outline > 0)
        {
            // A stroke is centred on the letter's edge, so an outline of 3 needs a width of 6.
            outline.StrokeWidth = 2 * text.Text.Outline;
            outline.Color = Painter.ToSkia(TextLayout.Ink, text.Color.A);
            foreach (var part in text.Text.Parts) canvas.DrawText(part.Blob, 0, 0, outline);
        }
        foreach (var part in text.Text.Parts)
        {
            fill.Color = part.Color is { } own ? Painter.ToSkia(own, text.Color.A) : Painter.ToSkia(text.Color);
            canvas.DrawText(part.Blob, 0, 0, fill);
        }
    }
}
