namespace KeepTheLamp.Engine;

/// <summary>Where a picture lies on its page.</summary>
/// <param name="Size">In pixels: the size for which it was drawn.</param>
internal sealed record Spot(AtlasPage Page, int Edition, Vector2 At, Vector2 Size)
{
    public bool IsGone => Page.Edition != Edition;

    /// <summary>How many times larger than drawn it would be shown.</summary>
    public float Stretch(Vector2 size) => MathF.Max(size.X / Size.X, size.Y / Size.Y);

    public bool Suits(Vector2 size) => Vector2.Abs(size - Size) is { X: < 0.75f, Y: < 0.75f };
}
