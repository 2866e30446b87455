namespace KeepTheLamp;

/// <summary>Slow motion: the game nearly stands still while the camera flies to a place, and then goes on at its usual speed.</summary>
public static class CloseUp
{
    private const float SpeedInFlight = 0.03f;
    private const float SpeedOnArrival = 0.1f;
    private const float LongestFlight = 10;

    // Distances from the camera to the place, in units
    private const float NearlyThere = 7;
    private const float There = 3;

    // How long the game takes to get back to its usual speed, and how long the camera stays after that
    private const float RecoverySeconds = 3;
    private const float HoldSeconds = 1;

    private const float FlightSmoothness = 0.3f;
    private const float UsualSmoothness = 0.15f;
    private const float UsualWindow = 0.15f;

    /// <param name="target">A place and not an object, since a killed zombie is removed before the camera arrives.</param>
    public static IEnumerator<Wait> Play(Vector2 target, Action finished)
    {
        var camera = CameraFollow.Main!;
        camera.isManual = true;
        camera.smoothness.X = FlightSmoothness;
        camera.window = Vector2.Zero;
        var spot = new SceneObject("CloseUp").Transform;
        spot.Position = target;
        camera.FollowOnly(spot);

        QBTimeScale.instance.SetTimeScale(SpeedInFlight);
        for (var left = LongestFlight; left > 0; left -= Time.RealDelta)
        {
            var before = camera.Transform.Position;
            camera.Move(Time.RealDelta);
            var distance = Math.Abs(camera.Transform.Position.X - target.X);
            if (distance < NearlyThere) QBTimeScale.instance.SetTimeScale(SpeedOnArrival);

            // At the edge of the scene, the camera can't get any nearer.
            if (distance < There || camera.Transform.Position == before) break;
            yield return Wait.NextFrame;
        }
        for (var left = RecoverySeconds; left > 0;)
        {
            left -= Time.RealDelta;
            camera.Move(Time.RealDelta);
            QBTimeScale.instance.SetTimeScale(float.Lerp(1, SpeedOnArrival, left / RecoverySeconds));
            yield return Wait.NextFrame;
        }
        yield return Wait.RealSeconds(HoldSeconds);
        finished();
    }

    /// <summary>Ends the slow motion.</summary>
    public static void End()
    {
        QBTimeScale.instance.SetTimeScale(1);
        if (CameraFollow.Main is { } camera) (camera.smoothness.X, camera.window) = (UsualSmoothness, new Vector2(UsualWindow, 0));
    }
}
