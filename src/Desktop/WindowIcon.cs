using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>The small picture by which the player finds the window among others.</summary>
internal static unsafe class WindowIcon
{
    private const int Size = 128;

    public static void Show(SDL_Window* window)
    {
        if (Resources.Load<Picture>("Img/Title/Icon") is not { } icon) return;

        using var drawing = SKSurface.Create(new SKImageInfo(Size, Size));
        var yUp = new Matrix3x2(1, 0, 0, -1, 0, Size);
        new Painter(drawing.Canvas) { View = yUp }.Draw(icon, new Area(Vector2.Zero, new Vector2(Size)), Matrix3x2.Identity, Color.White);

        using var pixels = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        drawing.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        var surface = SDL_CreateSurfaceFrom(Size, Size, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
