namespace KeepTheLamp.Engine;

/// <summary>An upright box on the screen, to find out whether two things overlap. Y points down here.</summary>
internal readonly record struct PixelBox(Vector2 Min, Vector2 Max)
{
    public static PixelBox Around(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));

    /// <summary>Around an area that a matrix takes to the screen.</summary>
    public static PixelBox Around(Area area, in Matrix3x2 toPixels) => Around(
        Vector2.Transform(area.Min, toPixels), Vector2.Transform(area.Max, toPixels),
        Vector2.Transform(new Vector2(area.Min.X, area.Max.Y), toPixels), Vector2.Transform(new Vector2(area.Max.X, area.Min.Y), toPixels));

    /// <summary>The same box, larger by a share of its size on each side.</summary>
    public PixelBox Grown(float share) => new(Min - share * (Max - Min), Max + share * (Max - Min));

    public bool Touches(PixelBox other) => Min.X < other.Max.X && other.Min.X < Max.X && Min.Y < other.Max.Y && other.Min.Y < Max.Y;
}
