namespace KeepTheLamp;

/// <summary>A rocket from the shoulder: it hits all the dead around the place where it bursts, and sets fire to the floor.</summary>
public sealed class RGPGunBullet : GunBullet
{
    private const float HIT_RANGE = 3;
    private const int MostVictims = 100;

    public ObjectTemplate? ExplodeEffectPrefab;

    /// <summary>A <see cref="MolotovBulletGroup"/>.</summary>
    public ObjectTemplate? FireBullet;

    protected override void OnHitOnTarget()
    {
        var place = mTarget != null ? mTarget.Transform.Position : Transform.Position;
        GameLogicUtils.HitTargetWithRange(
            place, HIT_RANGE, mHitInfo.attacker, mHitInfo.attackValue,
            GameLogicUtils.HIT_TYPE.BAD_MAN, isCaculteAttack: false, MostVictims);
        GeneralUtils.QBCloneFromPool(ExplodeEffectPrefab, place with { Y = Transform.Position.Y });
        if (FireBullet != null) MolotovBulletGroup.Spill(FireBullet, place with { Y = Transform.Position.Y }, mHitInfo.attacker);
        SoundManger.instance.PlayFX(SoundManger.FX.Hit_explode, place);
    }
}
