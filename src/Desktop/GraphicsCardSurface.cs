/*
 * Joins an SDL window to Skia through an OpenGL context. Prepare has to run before the window is
 * created, and TryOpen then builds context and Skia device together or leaves nothing behind.
 * After that MakeSurface wraps the window's own framebuffer for drawing, and Show brings the
 * result to the display.
 */
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>A window that is drawn by the graphics card, with OpenGL.</summary>
internal sealed unsafe class GraphicsCardSurface : WindowSurface
{
    private const uint Rgba8 = 0x8058;
    private const uint Renderer = 0x1F01;
    /// <summary>
    /// SDL is asked for this many bits and Skia is told the same number, so both uses must stay
    /// equal.
    /// </summary>
    private const int StencilBits = 8;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext card;
    private GRBackendRenderTarget? target;

    private GraphicsCardSurface(SDL_Window* window, SDL_GLContextState* context, GRContext card)
    {
        this.window = window;
        this.context = context;
        this.card = card;
    }

    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
    }

    /// <returns>Null when OpenGL is missing or too old.</returns>
    public static GraphicsCardSurface? TryOpen(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;

        using var functions = GRGlInterface.Create(FindFunction);
        if (functions != null && GRContext.CreateGl(functions) is { } card)
        {
            // The name can be asked for only now, because glGetString needs the current context
            // that SDL_GL_CreateContext has set.
            App.GraphicsDevice = NameOfCard();
            return new GraphicsCardSurface(window, context, card);
        }

        // Without its context the window is free again, and the caller can destroy it and open one
        // without OpenGL.
        SDL_GL_DestroyContext(context);
        return null;
    }

    public override void KeepBeat() => SDL_GL_SetSwapInterval(1);

    public override void Show()
    {
        // Skia gathers its drawing commands, so they must reach OpenGL before the buffers are
        // swapped.
        card.Flush();
        SDL_GL_SwapWindow(window);
    }

    public override void Dispose()
    {
        base.Dispose();
        target?.Dispose();
        card.Dispose();
        // The context goes last, because Skia's objects release their OpenGL resources through it.
        SDL_GL_DestroyContext(context);
    }

    /// <summary>
    /// Hides the EGL functions from Skia. They can be found even when OpenGL was opened without EGL, and would crash then.
    /// </summary>
    private static IntPtr FindFunction(string name) => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name);

    private static string NameOfCard()
    {
        var getString = (delegate* unmanaged<uint, IntPtr>)SDL_GL_GetProcAddress("glGetString");
        return Marshal.PtrToStringUTF8(getString(Renderer)) ?? "";
    }

    protected override SKSurface MakeSurface(SKSizeI size)
    {
        target?.Dispose();
        // Framebuffer 0 is the window itself. OpenGL counts its rows from the bottom, hence the
        // BottomLeft origin below, without which the picture would stand on its head.
        target = new GRBackendRenderTarget(size.Width, size.Height, sampleCount: 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        return SKSurface.Create(card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }
}
