namespace KeepTheLamp;

/// <summary>The bolt of the safe house's bow. It goes through its target and flies on a little.</summary>
public sealed class ArrowBullet : Component
{
    private const float PointBlank = 1;
    private const float Glide = 5;

    /// <summary>The end of the flight takes as long as flying this distance, in units.</summary>
    private const float GlideEffort = 8;

    public float speed = 30;

    /// <param name="rotate">The angle of the bow, in degrees. With 0 the bolt flies level, wherever the target is.</param>
    public void ShootWithRange(float rotate, SceneObject? target, HitInfoData hitInfo, Vector2 shootPos, Splash splash, Vector2 targetPos)
    {
        var aim = rotate is <= 0 or 180 ? targetPos with { Y = shootPos.Y } : targetPos;
        var way = aim - Transform.Position;
        var end = way == Vector2.Zero ? aim : aim + Vector2.Normalize(way) * Glide;
        Transform.LocalAngle = rotate;
        if (way.Length() <= PointBlank) Arrive();
        else Transform.TweenPosition(aim, way.Length() / speed).Ease(Ease.Linear).Then(Arrive);

        void Arrive()
        {
            if (splash.Show((target != null ? target.Transform : Transform).Position) is { } effect) effect.Transform.LocalAngle = rotate;
            if (target != null) splash.Hit(target, IsFlying(target) ? hitInfo with { attackValue = 2 * hitInfo.attackValue } : hitInfo);
            Transform.TweenPosition(end, GlideEffort / speed).Then(() => GeneralUtils.QBRecylseToPool(SceneObject));
        }
    }

    /// <summary>Whether the target is a zombie in the air, which takes double damage.</summary>
    private static bool IsFlying(SceneObject target) =>
        GlobalConfig.IsDefenceNight && target.GetComponent<ZombieObjectHolder>() is { IsInAir: true };
}
