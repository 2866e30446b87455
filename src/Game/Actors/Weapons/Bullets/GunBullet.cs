namespace KeepTheLamp;

/// <summary>Carries a hit straight along the floor to its target. Whether it hits was decided at the shot.</summary>
public class GunBullet : Component
{
    /// <summary>From this near it hits without flying.</summary>
    private const float PointBlank = 1;
    private const float PreviewReach = 30;

    public float speed = 30;

    /// <summary>To fly left it is turned round, not mirrored.</summary>
    public bool isCurve;

    /// <summary>It bursts at the end of its way even when nobody is there.</summary>
    public bool isSelfExplode;

    private ObjectTemplate? hitEffect;
    private Splash? splash;
    private Vector2 facing;

    protected HitInfoData mHitInfo { get; private set; }
    protected SceneObject? mTarget { get; private set; }

    /// <summary>Without a target it flies as far as the hero's weapon reaches.</summary>
    /// <param name="hitEffect">Shown at the target.</param>
    public void Shoot(Vector2 dirV2, SceneObject? target, HitInfoData hitInfo, SceneObject shooter, ObjectTemplate? hitEffect = null)
    {
        (mTarget, mHitInfo, this.hitEffect, splash) = (target, hitInfo, hitEffect, null);
        var reach = shooter.GetComponent<PlayerObjectHolder>()?.Weapon.Reach ?? 0;
        Fly(dirV2, shooter.Transform.Position.X + Math.Sign(dirV2.X) * reach);
    }

    /// <summary>The shot of a gun that stands at the safe house.</summary>
    public void ShootWithRange(Vector2 dirV2, SceneObject? target, HitInfoData hitInfo, Splash splash, Vector2 targetPos)
    {
        (mTarget, mHitInfo, hitEffect, this.splash) = (target, hitInfo, null, splash);
        Fly(dirV2, targetPos.X);
    }

    /// <summary>Only to be looked at: it flies out of the picture to the right.</summary>
    public void ShootInPreview() =>
        Transform.TweenX(Transform.Position.X + PreviewReach, PreviewReach / speed).Ease(Ease.Linear).Then(SceneObject.Destroy);

    protected virtual void OnHitOnTarget()
    {
        if (mTarget != null) (splash ?? Splash.None).Hit(mTarget, mHitInfo);
    }

    private void Fly(Vector2 direction, float endWithoutTarget)
    {
        facing = direction;
        var end = mTarget != null ? mTarget.Transform.Position.X : endWithoutTarget;
        var way = Math.Abs(end - Transform.Position.X);
        if (way <= PointBlank)
        {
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
        if (mTarget != null) HeldWeapon.Show(hitEffect, mTarget.Transform.Position, facing);
        if (mTarget != null || isSelfExplode)
        {
            splash?.Show(mTarget != null ? mTarget.Transform.Position : Transform.Position);
            OnHitOnTarget();
        }
        GeneralUtils.QBRecylseToPool(SceneObject);
    }
}
