namespace KeepTheLamp;

/// <summary>The bolt of a bow that stands at the safe house. It goes through its target and glides on a little.</summary>
public sealed class ArrowBullet : Component
{
    private const float PointBlank = 1;
    private const float Glide = 5;

    /// <summary>Gliding takes as long as flying this far would.</summary>
    private const float GlideEffort = 8;

    public float speed = 30;

    /// <param name="rotate">The angle of the bow, in degrees. A level bow shoots level, wherever it aims.</param>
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

    /// <summary>One that was thrown at the house takes twice as much.</summary>
    private static bool IsFlying(SceneObject target) =>
        GlobalConfig.IsDefenceNight && target.GetComponent<ZombieObjectHolder>() is { IsInAir: true };
}
