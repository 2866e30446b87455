namespace KeepTheLamp.Engine;

/// <param name="Distance">From the start of the ray, in units.</param>
public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance)
{
    /// <summary>The object of the collider itself, such as the arm of somebody.</summary>
    public SceneObject Part => Collider.SceneObject;

    /// <summary>The object that moves as one, such as that somebody.</summary>
    public SceneObject Whole => Collider.Whole;
}
