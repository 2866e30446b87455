/*
 * Does the arithmetic with which Puppet blends and stacks poses, where Rest is the neutral
 * element: adding it changes nothing.
 */
namespace KeepTheLamp.Engine;

/// <summary>How a piece differs from the place that its template gives it.</summary>
internal readonly record struct Pose(float Angle, Vector2 Offset, Vector2 Scale, float Depth)
{
    public static readonly Pose Rest = new(0, Vector2.Zero, Vector2.One, 0);

    public static Pose Lerp(in Pose from, in Pose to, float share) => new(
        from.Angle + (to.Angle - from.Angle) * share,
        from.Offset + (to.Offset - from.Offset) * share,
        from.Scale + (to.Scale - from.Scale) * share,
        from.Depth + (to.Depth - from.Depth) * share);

    /// <summary>
    /// Scales are factors, so they multiply: 2 on 1.5 gives 3.
    /// </summary>
    public static Pose operator +(in Pose a, in Pose b) =>
        new(a.Angle + b.Angle, a.Offset + b.Offset, a.Scale * b.Scale, a.Depth + b.Depth);
}
