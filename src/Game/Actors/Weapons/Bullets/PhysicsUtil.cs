namespace KeepTheLamp;

/// <summary>Works out the arcs of thrown things and rockets.</summary>
public static class PhysicsUtil
{
    /// <summary>The speed at the start with which something comes down at <paramref name="end"/>.</summary>
    /// <param name="gravity">The gravity, which is negative.</param>
    /// <param name="height">The height of the arc above its end. The highest point is never below the start.</param>
    public static Vector2 GetParabolaInitVelocity(Vector2 start, Vector2 end, float gravity, float height)
    {
        var peak = Math.Max(end.Y + height, start.Y);
        var rising = MathF.Sqrt(2 * (start.Y - peak) / gravity);
        var falling = MathF.Sqrt(2 * (end.Y - peak) / gravity);
        return new Vector2((end.X - start.X) / (rising + falling), -gravity * rising);
    }

    /// <summary>
    /// The place after a step of the flight. It uses the speed in the middle of the step, so that the arc is the same at any frame rate.
    /// </summary>
    public static Vector2 GetParabolaNextPosition(Vector2 position, Vector2 velocity, float gravity, float seconds) =>
        position + (velocity + new Vector2(0, gravity * seconds / 2)) * seconds;
}
