namespace KeepTheLamp;

/// <summary>The shot of a shotgun, which also hits a few zombies around its target.</summary>
public sealed class ShotGunBullet : GunBullet
{
    private const float HIT_RANGE = 1.3f;
    private const float HitHeight = 0.6f;

    protected override void OnHitOnTarget() => GameLogicUtils.HitTargetWithRange(
        mTarget != null ? mTarget.Transform.Position + new Vector2(0, HitHeight) : Transform.Position,
        HIT_RANGE, mHitInfo.attacker, mHitInfo.attackValue, GameLogicUtils.HIT_TYPE.BAD_MAN,
        ignoresArmour: false, OtherConfig.Instance.GetShotGunLimit(), mHitInfo.weaponID);
}
