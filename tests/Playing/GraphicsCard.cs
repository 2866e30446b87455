using System.Runtime.InteropServices;
using SkiaSharp;

namespace KeepTheLamp.Engine.Tests;

/// <summary>Lets tests draw as a window does, but without one: with OpenGL on this machine's graphics card, or on a software one.</summary>
public static class GraphicsCard
{
    private const string Library = "libEGL.so.1";
    private const int NoScreen = 0x31DD, OpenGl = 0x30A2, SurfaceType = 0x3033, Pbuffer = 1, RenderableType = 0x3040, OpenGlBit = 8;
    private const int Alpha = 0x3021, Stencil = 0x3026, Width = 0x3057, Height = 0x3056, End = 0x3038;

    private static readonly Lazy<GRContext?> context = new(Open);

    private delegate byte IsProgram(int name);

    /// <summary>The OpenGL context; null if this machine can't draw with OpenGL.</summary>
    public static GRContext? Context => context.Value;

    /// <summary>Uses the card as it is when a game starts, without any compiled shaders.</summary>
    public static void UseFresh(Action<GRContext> use)
    {
        try
        {
            using var fresh = GRContext.CreateGl(GRGlInterface.CreateOpenGl(eglGetProcAddress));
            use(fresh);
        }
        finally
        {
            Context!.ResetContext();
        }
    }

    /// <summary>How many shader programs the card has compiled.</summary>
    public static int CountPrograms()
    {
        var isProgram = Marshal.GetDelegateForFunctionPointer<IsProgram>(eglGetProcAddress("glIsProgram"));
        return Enumerable.Range(1, 1000).Count(name => isProgram(name) != 0);
    }

    private static GRContext? Open()
    {
        try
        {
            var display = eglGetPlatformDisplay(NoScreen, 0, null);
            var configs = new IntPtr[1];
            if (!eglInitialize(display, out _, out _) || !eglBindAPI(OpenGl)
                || !eglChooseConfig(
                    display, [SurfaceType, Pbuffer, RenderableType, OpenGlBit, Alpha, 8, Stencil, 8, End], configs, 1, out var found)
                || found == 0) return null;

            var surface = eglCreatePbufferSurface(display, configs[0], [Width, 16, Height, 16, End]);
            return eglMakeCurrent(display, surface, surface, eglCreateContext(display, configs[0], 0, [End]))
                ? GRContext.CreateGl(GRGlInterface.CreateOpenGl(eglGetProcAddress))
                : null;
        }
        catch (DllNotFoundException)
        {
            return null;
        }
    }

    [DllImport(Library)]
    private static extern IntPtr eglGetPlatformDisplay(int platform, IntPtr native, int[]? wanted);

    [DllImport(Library)]
    private static extern bool eglInitialize(IntPtr display, out int major, out int minor);

    [DllImport(Library)]
    private static extern bool eglBindAPI(int api);

    [DllImport(Library)]
    private static extern bool eglChooseConfig(IntPtr display, int[] wanted, [Out] IntPtr[] configs, int size, out int found);

    [DllImport(Library)]
    private static extern IntPtr eglCreateContext(IntPtr display, IntPtr config, IntPtr shared, int[] wanted);

    [DllImport(Library)]
    private static extern IntPtr eglCreatePbufferSurface(IntPtr display, IntPtr config, int[] wanted);

    [DllImport(Library)]
    private static extern bool eglMakeCurrent(IntPtr display, IntPtr draw, IntPtr read, IntPtr context);

    [DllImport(Library)]
    private static extern IntPtr eglGetProcAddress(string name);
}
