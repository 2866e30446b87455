namespace KeepTheLamp;

/// <summary>A part of a floor on which an actor or a thing can be put.</summary>
public readonly record struct DropRange(float left, float right, float y)
{
    public static DropRange Of(Collider area) => new(area.Bounds.Min.X, area.Bounds.Max.X, area.Bounds.Center.Y);

    public Vector2 GetRandomPos() => new(Dice.Range(left, right), y);
}
