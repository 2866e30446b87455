namespace KeepTheLamp;

/// <summary>The shot of a shotgun, which also hits a few zombies around its target.</summary>
public sealed class ShotGunBullet : GunBullet
{
    private const float HitRange = 1.3f;
    private const float HitHeight = 0.6f;

    protected override void OnHitOnTarget() => GameLogicUtils.HitTargetWithRange(
        victim != null ? victim.Transform.Position + new Vector2(0, HitHeight) : Transform.Position,
        HitRange, hit.attacker, hit.attackValue, GameLogicUtils.HIT_TYPE.BAD_MAN,
        ignoresArmour: false, OtherConfig.Instance.GetShotGunLimit(), hit.weaponID);
}
