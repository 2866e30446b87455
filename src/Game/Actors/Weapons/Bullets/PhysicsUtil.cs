namespace KeepTheLamp;

/// <summary>The arcs of what is thrown or lobbed.</summary>
public static class PhysicsUtil
{
    /// <summary>The speed with which something comes down at <paramref name="end"/>.</summary>
    /// <param name="gravity">Below 0.</param>
    /// <param name="height">Of the arc above its end. It never peaks below its start.</param>
    public static Vector2 GetParabolaInitVelocity(Vector2 start, Vector2 end, float gravity, float height)
    {
        var peak = Math.Max(end.Y + height, start.Y);
        var rising = MathF.Sqrt(2 * (start.Y - peak) / gravity);
        var falling = MathF.Sqrt(2 * (end.Y - peak) / gravity);
        return new Vector2((end.X - start.X) / (rising + falling), -gravity * rising);
    }

    /// <summary>With the speed of the step's middle it keeps to its arc at any frame rate.</summary>
    public static Vector2 GetParabolaNextPosition(Vector2 position, Vector2 velocity, float gravity, float seconds) =>
        position + (velocity + new Vector2(0, gravity * seconds / 2)) * seconds;
}
