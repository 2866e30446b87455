using System.Runtime.CompilerServices;
using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Draws everything, in the window and off-screen alike. An area is in an object's own measures with y up, and a place leads
/// from them to the canvas or scene, as <see cref="Transform.ToWorld"/> does.
/// </summary>
public sealed class Painter(SKCanvas canvas)
{
    private static readonly Color ink = Color.Parse("#12151d");

    private readonly SKPaint paint = new() { IsAntialias = true };

    /// <summary>From the canvas or scene to pixels.</summary>
    public Matrix3x2 View { get; set; } = Matrix3x2.Identity;

    /// <summary>Makes all that follows more transparent.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Fills the area with a picture; one with a border keeps its edges.</summary>
    public void Draw(Picture picture, Area area, in Matrix3x2 place, Color tint, Material? material = null)
    {
        if (area.Size.X <= 0 || area.Size.Y <= 0) return;
        SetPlace(place);
        canvas.Translate(area.Min.X, -area.Max.Y);
        canvas.Scale(area.Size.X / picture.Size.X, area.Size.Y / picture.Size.Y);
        paint.Color = ToSkia(Color.White);
        canvas.DrawPicture(picture.Art, paint);
    }

    public void Fill(Area area, in Matrix3x2 place, Color color)
    {
        SetPlace(place);
        paint.Color = ToSkia(color);
        canvas.DrawRect(area.Min.X, -area.Max.Y, area.Size.X, area.Size.Y, paint);
    }

    /// <summary>Letters without a colour of their own get this one; all get its opacity.</summary>
    public void Draw(TextLayout text, in Matrix3x2 place, Color color)
    {
        SetPlace(place);
        foreach (var part in text.Parts)
        {
            if (text.Outline > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = 2 * text.Outline;
                paint.StrokeJoin = SKStrokeJoin.Round;
                paint.Color = ToSkia(ink.WithAlpha(color.A));
                canvas.DrawText(part.Blob, 0, 0, paint);
                paint.Style = SKPaintStyle.Fill;
            }
            paint.Color = ToSkia(part.Color is { } own ? own.WithAlpha(own.A * color.A) : color);
            canvas.DrawText(part.Blob, 0, 0, paint);
        }
        foreach (var (picture, area) in text.Pictures) Draw(picture, area, place, Color.White.WithAlpha(color.A));
    }

    /// <summary>Until it is popped, nothing shows outside the area.</summary>
    public void PushClip(Area area, in Matrix3x2 place)
    {
        canvas.Save();
        SetPlace(place);
        canvas.ClipRect(new SKRect(area.Min.X, -area.Max.Y, area.Max.X, -area.Min.Y), SKClipOperation.Intersect, antialias: true);
    }

    public void PopClip() => canvas.Restore();

    private void SetPlace(in Matrix3x2 place)
    {
        // Skia's y points down.
        var toPixels = Matrix3x2.CreateScale(1, -1) * place * View;
        canvas.SetMatrix(new SKMatrix(toPixels.M11, toPixels.M21, toPixels.M31, toPixels.M12, toPixels.M22, toPixels.M32, 0, 0, 1));
    }

    private SKColor ToSkia(Color color) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A * Opacity));

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
