using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>A picture that a camera draws anew in each frame, such as the hero in a mirror.</summary>
/// <param name="size">In the pixels of the design, as for all pictures; a larger window gives it more.</param>
public sealed class LivePicture(Vector2 size) : Picture(size), ITexture, IDisposable
{
    private SKSurface? surface;
    private Painter? painter;
    private SKImage? image;
    private SKShader? shader;

    SKImage ITexture.Image => image!;

    SKShader ITexture.Shader =>
        shader ??= image!.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));

    /// <summary>In real pixels; zero before it was ever drawn.</summary>
    internal Vector2 Pixels { get; private set; }

    public void Dispose()
    {
        Release();
        surface?.Dispose();
        (surface, painter, Pixels) = (null, null, default);
    }

    internal void Draw(Painter screen, Camera camera)
    {
        var grown = MathF.Max(1, App.ScreenSize.Y / 720);
        var wanted = new Vector2(MathF.Round(Size.X * grown), MathF.Round(Size.Y * grown));
        if (Pixels != wanted || painter?.SharesPixelsWith(screen) != true) Open(screen, wanted);

        Release();
        surface!.Canvas.Clear(SKColors.Transparent);
        camera.Draw(painter!, Pixels);
        painter!.Flush();
        image = surface.Snapshot();
    }

    private void Open(Painter screen, Vector2 pixels)
    {
        Dispose();
        Pixels = pixels;
        surface = screen.OpenSurface(pixels);
        painter = new Painter(surface.Canvas);
    }

    private void Release()
    {
        shader?.Dispose();
        image?.Dispose();
        (shader, image) = (null, null);
    }
}
