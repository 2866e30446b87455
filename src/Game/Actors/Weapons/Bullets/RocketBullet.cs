namespace KeepTheLamp;

/// <summary>The rocket of the safe house's launcher. It flies in an arc and explodes at its goal.</summary>
public sealed class RocketBullet : Component
{
    /// <summary>Up to this distance the rocket takes its lowest arc.</summary>
    private const float Near = 10;
    private const float BurstHeight = 0.7f;

    /// <summary>The gravity on the rocket. More makes it faster.</summary>
    public float speed = 30;

    // The height of the arc above the goal, at most and at least
    public float hight = 16;
    public float minhight = 3;

    private HitInfoData hit;
    private Splash splash;
    private Vector2 goal;
    private Vector2 velocity;
    private bool isFly;

    public void ShootWithRange(HitInfoData hitInfo, Splash splash, Vector2 targetPos, float ShootRangeMin, float ShootRangeMax)
    {
        hit = hitInfo;
        this.splash = splash;
        goal = targetPos;
        isFly = true;
        var peak = CalculateHeight(ShootRangeMax - ShootRangeMin);
        velocity = PhysicsUtil.GetParabolaInitVelocity(Transform.Position, targetPos, -speed, peak);
        PointAhead();
    }

    /// <summary>An animation may call this to end the flight early.</summary>
    public void EventHandle()
    {
        if (isFly) Burst();
    }

    protected override void OnFrame()
    {
        if (!isFly) return;

        Transform.Position = PhysicsUtil.GetParabolaNextPosition(Transform.Position, velocity, -speed, Time.Delta);
        velocity.Y -= speed * Time.Delta;
        PointAhead();
        if (velocity.Y < 0 && Transform.Position.Y <= goal.Y) Burst();
    }

    private float CalculateHeight(float span)
    {
        var way = Math.Abs(goal.X - Transform.Position.X);
        return way <= Near ? minhight : float.Lerp(minhight, hight, Math.Min(way / span, 1));
    }

    private void PointAhead() => Transform.LocalAngle = float.RadiansToDegrees(MathF.Atan2(velocity.Y, velocity.X));

    private void Burst()
    {
        isFly = false;
        splash.Hit(goal, hit);
        splash.Show(goal + new Vector2(0, BurstHeight));
        SoundManger.instance.PlayFX(SoundManger.FX.Hit_explode, goal);
        GeneralUtils.QBRecylseToPool(SceneObject);
    }
}
