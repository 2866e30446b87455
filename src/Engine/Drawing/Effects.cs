using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Turns the effects of materials into the filters of Skia, the drawing library.</summary>
internal static class Effects
{
    private const int MostFilters = 256;

    private static readonly Dictionary<(Effect, int, Color), SKColorFilter> filters = [];

    public static SKBlendMode Blend(Material? material) => material?.Effect == Effect.Light ? SKBlendMode.Plus : SKBlendMode.SrcOver;

    public static SKColorFilter? Filter(Material? material, Color tint)
    {
        if (material is null || material.Effect is Effect.Plain or Effect.Light) return null;

        // Rounded, so that an amount that changes in each frame doesn't need a filter for each value.
        var steps = (int)(Math.Clamp(material.Amount, 0, 1) * 64);
        var key = (material.Effect, steps, material.Effect == Effect.Flash ? tint.WithAlpha(1) : default);
        if (filters.TryGetValue(key, out var known)) return known;

        // With the evening light, the colour of a flash changes all the time, so old filters would pile up.
        if (filters.Count == MostFilters) filters.Clear();
        return filters[key] = Make(material.Effect, steps / 64f, tint);
    }

    private static SKColorFilter Make(Effect effect, float amount, Color tint) => effect switch
    {
        Effect.Grey => Grey(amount),
        Effect.Flash => Cover(tint, amount),
        _ => Threshold(amount),
    };

    private static SKColorFilter Grey(float amount)
    {
        var (keep, red, green, blue) = (1 - amount, 0.30f * amount, 0.59f * amount, 0.11f * amount);
        return SKColorFilter.CreateColorMatrix(
        [
            keep + red, green, blue, 0, 0,
            red, keep + green, blue, 0, 0,
            red, green, keep + blue, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }

    private static SKColorFilter Cover(Color tint, float amount) => SKColorFilter.CreateColorMatrix(
    [
        1 - amount, 0, 0, 0, amount * tint.R,
        0, 1 - amount, 0, 0, amount * tint.G,
        0, 0, 1 - amount, 0, amount * tint.B,
        0, 0, 0, 1, 0,
    ]);

    private static SKColorFilter Threshold(float amount)
    {
        var (opacities, colors) = (new byte[256], new byte[256]);
        for (var i = 0; i < 256; i++) (opacities[i], colors[i]) = (i > amount * 255 ? (byte)i : (byte)0, (byte)i);
        return SKColorFilter.CreateTable(opacities, colors, colors, colors);
    }
}
