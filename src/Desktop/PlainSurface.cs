/*
 * Lets Skia draw into the memory of an SDL surface, which Show then copies to the window.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>A window that is drawn without a graphics card, which is slower but works everywhere.</summary>
internal sealed unsafe class PlainSurface(SDL_Window* window) : WindowSurface
{
    private SDL_Surface* picture;

    public override void KeepBeat() => SDL_SetWindowSurfaceVSync(window, 1);

    public override void Show()
    {
        // The window's surface is fetched for each picture, because SDL invalidates it when the
        // window is resized.
        SDL_BlitSurface(picture, null, SDL_GetWindowSurface(window), null);
        SDL_UpdateWindowSurface(window);
    }

    public override void Dispose()
    {
        base.Dispose();
        // Skia draws straight into these pixels, so they are freed only after the base class is
        // done.
        SDL_DestroySurface(picture);
    }

    protected override SKSurface MakeSurface(SKSizeI size)
    {
        SDL_DestroySurface(picture);
        picture = SDL_CreateSurface(size.Width, size.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        // XRGB8888 lies in memory as blue, green, red and an unused byte on little-endian
        // machines, which is Skia's Bgra8888 without alpha.
        var format = new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        return SKSurface.Create(format, picture->pixels, picture->pitch);
    }
}
