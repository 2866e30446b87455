/*
 * Renders the icon picture into a 128 by 128 bitmap and hands it to SDL as the window's icon.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>The icon of the window.</summary>
internal static unsafe class WindowIcon
{
    private const int Size = 128;

    public static void Show(SDL_Window* window)
    {
        using var pixels = Draw();
        // The surface only borrows the pixels, so the bitmap has to outlive it.
        var surface = SDL_CreateSurfaceFrom(Size, Size, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    public static SKBitmap Draw()
    {
        // On little-endian machines Bgra8888 has the byte order of SDL's ARGB8888.
        var pixels = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        using var icon = Resources.Load<Picture>("Img/Title/Icon")!.ToPixels(new Vector2(Size));
        icon.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes);
        return pixels;
    }
}
