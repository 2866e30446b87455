namespace KeepTheLamp;

/// <summary>
/// The rocket of a hand-held launcher. It hits all zombies around the place where it explodes, and sets the floor on fire.
/// </summary>
public sealed class RGPGunBullet : GunBullet
{
    private const float HitRange = 3;
    private const int MostVictims = 100;

    public ObjectTemplate? ExplodeEffectPrefab;

    /// <summary>The template of the fire, with a <see cref="MolotovBulletGroup"/>.</summary>
    public ObjectTemplate? FireBullet;

    protected override void OnHitOnTarget()
    {
        var place = victim != null ? victim.Transform.Position : Transform.Position;
        GameLogicUtils.HitTargetWithRange(
            place, HitRange, hit.attacker, hit.attackValue,
            GameLogicUtils.HIT_TYPE.BAD_MAN, ignoresArmour: false, MostVictims);
        // What is seen bursts at the height at which the rocket flew; the target's own place is at its feet.
        GeneralUtils.QBCloneFromPool(ExplodeEffectPrefab, place with { Y = Transform.Position.Y });
        if (FireBullet != null) MolotovBulletGroup.Spill(FireBullet, place with { Y = Transform.Position.Y }, hit.attacker);
        SoundManger.instance.PlayFX(SoundManger.FX.Hit_explode, place);
    }
}
