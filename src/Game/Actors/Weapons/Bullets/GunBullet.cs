namespace KeepTheLamp;

/// <summary>A bullet that flies level to its target. Whether it hits was decided at the shot.</summary>
public class GunBullet : Component
{
    /// <summary>Up to this distance the target is hit at once.</summary>
    private const float PointBlank = 1;

    /// <summary>How far before a wall the bullet ends, since an explosion inside the wall would hit nobody.</summary>
    private const float WallGap = 0.1f;

    private const float PreviewReach = 30;

    public float speed = 30;

    /// <summary>Whether the bullet is turned and not mirrored to fly to the left.</summary>
    public bool isCurve;

    /// <summary>Whether it explodes at the end of its way even without hitting anything.</summary>
    public bool isSelfExplode;

    private ObjectTemplate? hitEffect;
    private Splash? splash;
    private Vector2 facing;
    private Vector2? footOfWall;

    protected HitInfoData hit { get; private set; }
    protected SceneObject? victim { get; private set; }

    /// <summary>Shoots the bullet. Without a target it flies as far as the weapon reaches, or to the next wall.</summary>
    /// <param name="hitEffect">The effect that is shown at the target or at the wall.</param>
    public void Shoot(Vector2 direction, SceneObject? target, HitInfoData hitInfo, SceneObject shooter, ObjectTemplate? hitEffect = null)
    {
        victim = target;
        hit = hitInfo;
        this.hitEffect = hitEffect;
        splash = null;
        footOfWall = null;
        var end = shooter.Transform.Position;
        if (target == null && shooter.GetComponent<PlayerObjectHolder>() is { } hero)
        {
            var way = hero.FreeWay(hero.Facing, hero.Weapon.Reach);
            end += hero.Facing * (way - WallGap);
            if (way < hero.Weapon.Reach) footOfWall = end;
        }
        Fly(direction, end.X);
    }

    /// <summary>Shoots the bullet from a cannon of the safe house.</summary>
    public void ShootWithRange(Vector2 direction, SceneObject? target, HitInfoData hitInfo, Splash splash, Vector2 targetPos)
    {
        victim = target;
        hit = hitInfo;
        hitEffect = null;
        this.splash = splash;
        footOfWall = null;
        Fly(direction, targetPos.X);
    }

    /// <summary>Shoots the bullet in the preview of a weapon, where it flies out of the picture to the right.</summary>
    public void ShootInPreview() =>
        Transform.TweenX(Transform.Position.X + PreviewReach, PreviewReach / speed).Ease(Ease.Linear).Then(SceneObject.Destroy);

    protected virtual void OnHitOnTarget()
    {
        if (victim != null) (splash ?? Splash.None).Hit(victim, hit);
    }

    private void Fly(Vector2 direction, float endWithoutTarget)
    {
        facing = direction;
        var end = victim != null ? victim.Transform.Position.X : endWithoutTarget;

        // Below 0 if the muzzle of a long gun is already behind the target.
        var way = (end - Transform.Position.X) * (direction.X < 0 ? -1 : 1);
        if (way <= PointBlank)
        {
            Transform.Position = Transform.Position with { X = end };
            Arrive();
            return;
        }

        var isLeft = direction.X < 0;
        Transform.LocalAngle = isLeft && isCurve ? 180 : 0;
        Transform.LocalScale = new Vector2(isLeft && !isCurve ? -1 : 1, 1);
        Transform.TweenX(end, way / speed).Ease(Ease.Linear).Then(Arrive);
    }

    private void Arrive()
    {
        if (victim != null) HeldWeapon.Show(hitEffect, victim.Transform.Position, facing);
        else if (footOfWall is { } wall) HeldWeapon.Show(hitEffect, wall, -facing);
        if (victim != null || isSelfExplode)
        {
            splash?.Show(victim != null ? victim.Transform.Position : Transform.Position);
            OnHitOnTarget();
        }
        GeneralUtils.QBRecylseToPool(SceneObject);
    }
}
