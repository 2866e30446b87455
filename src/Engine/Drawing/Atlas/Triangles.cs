using System.Runtime.InteropServices;
using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Draws triangles by calling Skia's library directly, because <see cref="SKVertices"/> takes only whole arrays and makes garbage at each
/// call.
/// </summary>
internal static unsafe class Triangles
{
    private const string Library = "libSkiaSharp";

    /// <param name="sources">For each corner, its place in the texture.</param>
    /// <param name="colors">For each corner, its tint.</param>
    /// <param name="order">Three corners for each triangle.</param>
    public static void Draw(
        SKCanvas canvas, SKPaint paint,
        ReadOnlySpan<SKPoint> corners, ReadOnlySpan<SKPoint> sources, ReadOnlySpan<SKColor> colors, ReadOnlySpan<ushort> order)
    {
        fixed (void* corner = corners, source = sources[..corners.Length], color = colors[..corners.Length], index = order)
        {
            var vertices = sk_vertices_make_copy(SKVertexMode.Triangles, corners.Length, corner, source, color, order.Length, index);
            sk_canvas_draw_vertices(canvas.Handle, vertices, SKBlendMode.Modulate, paint.Handle);
            sk_vertices_unref(vertices);
        }
        GC.KeepAlive(canvas);
        GC.KeepAlive(paint);
    }

    [DllImport(Library)]
    private static extern nint sk_vertices_make_copy(
        SKVertexMode mode, int cornerCount, void* corners, void* sources, void* colors, int indexCount, void* indices);

    [DllImport(Library)]
    private static extern void sk_canvas_draw_vertices(nint canvas, nint vertices, SKBlendMode mode, nint paint);

    [DllImport(Library)]
    private static extern void sk_vertices_unref(nint vertices);
}
