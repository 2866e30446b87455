namespace KeepTheLamp.Engine;

/// <summary>A collider that a ray or a moving circle has met.</summary>
/// <param name="Distance">From the start of the ray, in units.</param>
public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance)
{
    /// <summary>The object of the collider itself, such as the arm of a zombie.</summary>
    public SceneObject Part => Collider.SceneObject;

    /// <summary>The object of its body, such as the whole zombie.</summary>
    public SceneObject Whole => Collider.Whole;
}
