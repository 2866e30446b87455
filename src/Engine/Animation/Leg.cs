namespace KeepTheLamp.Engine;

/// <summary>Thigh and shin between a hip and a foot. Clips place hip and foot; this works out how the knee has to bend.</summary>
/// <param name="upper">From hip to knee, at rest.</param>
/// <param name="lower">From knee to ankle, at rest.</param>
internal sealed class Leg(Limb thigh, Limb shin, Vector2 upper, Vector2 lower)
{
    private const float LeastGap = 0.001f;

    private readonly (float Length, float Angle) upperRest = (upper.Length(), MathF.Atan2(upper.Y, upper.X));
    private readonly (float Length, float Angle) lowerRest = (lower.Length(), MathF.Atan2(lower.Y, lower.X));

    public Limb Thigh => thigh;

    public Limb Shin => shin;

    /// <summary>Turns are degrees from the rest; places count from the hip. What is too far away is pointed at.</summary>
    public (float ThighTurn, float ShinTurn, Vector2 Knee, Vector2 Ankle) Reach(Vector2 goal)
    {
        var (a, b) = (upperRest.Length, lowerRest.Length);
        var span = Math.Max(LeastGap, goal.Length());
        var bend = MathF.Acos(Math.Clamp((a * a + span * span - b * b) / (2 * a * span), -1, 1));
        var thighAngle = MathF.Atan2(goal.Y, goal.X) + bend;
        var (sin, cos) = MathF.SinCos(thighAngle);
        var knee = a * new Vector2(cos, sin);
        var onward = goal - knee;
        return (
            float.RadiansToDegrees(thighAngle - upperRest.Angle),
            float.RadiansToDegrees(MathF.Atan2(onward.Y, onward.X) - lowerRest.Angle),
            knee,
            knee + onward * (b / Math.Max(LeastGap, onward.Length())));
    }
}
