using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Knows where a picture is opaque, so that a finger touches only its visible part.</summary>
internal sealed class TouchShape
{
    private const int Side = 96;

    private readonly byte[] opacities = new byte[Side * Side];

    public TouchShape(Picture picture)
    {
        Picture = picture;
        using var pixels = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Alpha8));
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(Side / picture.Size.X, Side / picture.Size.Y);
        canvas.DrawPicture(picture.Art);
        for (var row = 0; row < Side; row++) pixels.GetPixelSpan().Slice(row * pixels.RowBytes, Side).CopyTo(opacities.AsSpan(row * Side));
    }

    public Picture Picture { get; }

    /// <param name="share">(0, 0) is the lower left of the picture, (1, 1) the upper right.</param>
    public float OpacityAt(Vector2 share)
    {
        var column = Math.Clamp((int)(share.X * Side), 0, Side - 1);
        var row = Math.Clamp((int)((1 - share.Y) * Side), 0, Side - 1);
        return opacities[row * Side + column] / 255f;
    }
}
