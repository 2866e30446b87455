using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Draws pieces of textures. Those that follow each other with the same texture and effect need one draw call.</summary>
internal sealed class Brush(SKCanvas canvas)
{
    private readonly SKPaint paint = new();
    private readonly QuadBuffer quads = new();
    private readonly SinglePieces? singles = canvas.Context is null ? new SinglePieces(canvas) : null;
    private ITexture? texture;
    private SKColorFilter? filter;
    private SKBlendMode blend;

    public int DrawCalls { get; set; }

    public void Take(ITexture wanted, Material? material, Color tint)
    {
        var wantedFilter = Effects.Filter(material, tint);
        var wantedBlend = Effects.Blend(material);
        if (texture == wanted && filter == wantedFilter && blend == wantedBlend) return;
        Flush();
        (texture, filter, blend) = (wanted, wantedFilter, wantedBlend);
    }

    /// <summary>Prepares for plain areas. Every page has a white corner for them, so the present page can nearly always stay.</summary>
    public void TakePlain(Atlas atlas) => Take(texture is AtlasPage { IsGone: false } page ? page : atlas.Blank, null, default);

    public void Add(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 sourceMin, Vector2 sourceMax, SKColor color)
    {
        if (quads.IsFull) Flush();
        quads.Add(a, b, c, d, sourceMin, sourceMax, color);
    }

    public void Flush()
    {
        if (quads.Count == 0) return;
        DrawCalls++;
        if (singles != null && filter is null && blend == SKBlendMode.SrcOver)
        {
            quads.DrawSingly(singles, texture!.Image);
            return;
        }
        canvas.ResetMatrix();
        paint.Shader = texture!.Shader;
        paint.ColorFilter = filter;
        paint.BlendMode = blend;
        quads.Draw(canvas, paint);
        // While the shader holds the picture of the page, a change of the page would copy all of it.
        paint.Shader = null;
    }
}
