namespace KeepTheLamp;

/// <summary>Carries out the shot or blow of a person. Her weapon never wears out and needs no ammunition.</summary>
public sealed class NPCAttackProxy : ActorAttackProxyBase
{
    private const float BurstGap = 0.1f;

    private NPCObjectHolder holder;

    /// <summary>How many shots of the burst are left.</summary>
    private int shotsLeft;
    private float sinceLastShot;

    private MetaWeaponInfo Weapon => holder.weaponMeta;

    public override void NormalAttack(IAttackableObject? target)
    {
        if (target == null) return;

        if (Weapon.isShootBullet) DoShoot(target.target);
        else target.OnReceiveHitInfo(GetHitInfoData());
        SoundManger.instance.PlayFX(Weapon.soundFX, Transform.Position);
    }

    protected override void OnCreate() => holder = GetComponent<NPCObjectHolder>()!;

    protected override void OnFixedStep()
    {
        if (shotsLeft < 1 || (sinceLastShot += Time.FixedDelta) <= BurstGap) return;

        sinceLastShot = 0;
        var victim = holder.TargetOf(BDConfig.ZOMBIE_TARGET_TYPE.ATTACK_TARGET);
        shotsLeft = victim == null ? 0 : shotsLeft - 1;
        if (victim != null) holder.BrainBD.PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE.CHASE_ATTACK, victim);
    }

    private static ObjectTemplate? Template(string path) => path == "" ? null : Resources.Load<ObjectTemplate>(path);

    private void DoShoot(SceneObject target)
    {
        shotsLeft = SurvivalWeapon.IsAutomatic(Weapon.Name) ? SurvivalWeapon.ShotsOfBurst : 0;
        var direction = target.Transform.Position.X > Transform.Position.X ? Vector2.UnitX : -Vector2.UnitX;
        var muzzle = holder.sparkPH!;

        HeldWeapon.DumpShell(Template(Weapon.ShellPrefab), holder.shellPH!.Position, direction);
        PoolMgr.Instance.GetObject(Template(Weapon.SparkPrefab), Vector2.Zero, muzzle.SceneObject);
        HeldWeapon.Show(Template(Weapon.BulletPrefab), muzzle.Position, direction)!.GetComponent<GunBullet>()!
            .Shoot(direction, target, GetHitInfoData(), SceneObject);
        if (Weapon.recoil > 0) holder.rigid2D.AddImpulse(-direction * Weapon.recoil);
    }

    private HitInfoData GetHitInfoData()
    {
        var hit = new HitInfoData { attacker = SceneObject, weaponId = Weapon.Name, weaponID = Weapon.Name };
        // In the table, missRate is the chance to hit.
        if (Dice.Range(0f, 1f) >= Weapon.missRate) return hit;

        hit.isCriticalHit = Dice.Range(0f, 1f) <= Weapon.criticalRate;
        hit.attackValue = (int)(holder.GetAttackValue() * (hit.isCriticalHit ? GlobalConfig.CRITICAL_HIT_PERCENT : 1));
        return hit;
    }
}
