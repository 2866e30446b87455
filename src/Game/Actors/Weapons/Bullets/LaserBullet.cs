namespace KeepTheLamp;

/// <summary>The beam of the power suit. It grows to its target, and then gets thinner and vanishes.</summary>
public sealed class LaserBullet : Component
{
    private const float ShortestBeam = 0.3f;

    public float speed = 60;

    /// <summary>The picture of the beam, which is one unit long and stretched.</summary>
    public Transform scaleTran;

    // How thin the beam gets, and in how many seconds
    public float scaleOut = 0.1f;
    public float scaleOutTime = 0.1f;

    /// <param name="side">1 to the right, -1 to the left.</param>
    /// <param name="endX">Where the beam ends without a target.</param>
    public void Shoot(SceneObject? target, HitInfoData hitInfo, ObjectTemplate? hitEffect, float side, float endX)
    {
        if (target != null) endX = target.Transform.Position.X;
        // At least the shortest beam, so that an enemy who stands nearer than the hand is also hit.
        var length = side * Math.Max(ShortestBeam, side * (endX - Transform.Position.X));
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
