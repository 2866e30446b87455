namespace KeepTheLamp;

/// <summary>The beam of the power suit: it grows until it meets its target, and then thins out.</summary>
public sealed class LaserBullet : Component
{
    public float speed = 60;

    /// <summary>A beam that is one unit long, and is stretched.</summary>
    public Transform scaleTran;

    // How thin it gets, and in how many seconds
    public float scaleOut = 0.1f;
    public float scaleOutTime = 0.1f;

    /// <param name="range">How far it grows without a target; below 0 to the left.</param>
    public void Shoot(SceneObject? target, HitInfoData hitInfo, ObjectTemplate? hitEffect, float range)
    {
        var length = target != null ? target.Transform.Position.X - Transform.Position.X : range;
        scaleTran.LocalScale = new Vector2(0, 1);
        scaleTran.TweenScaleX(length, Math.Abs(length) / speed).Then(() =>
        {
            if (target != null)
            {
                GeneralUtils.QBCloneFromPool(hitEffect, target.Transform.Position with { Y = Transform.Position.Y });
                target.GetComponent<IAttackableObject>()?.OnReceiveHitInfo(hitInfo);
            }
            scaleTran.TweenScaleY(scaleOut, scaleOutTime).Then(() => GeneralUtils.QBRecylseToPool(SceneObject));
        });
    }
}
