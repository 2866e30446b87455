namespace KeepTheLamp;

/// <summary>One shot or blow of the hero. While the button is held, it keeps an automatic gun firing.</summary>
public sealed class RealPlayerAttackTargetBD : RealTaskActionBase
{
    private const float BurstGap = 0.1f;

    /// <summary>For this long a gun's kick carries him before his feet hold again.</summary>
    private const float KickSeconds = 0.06f;

    /// <summary>How often the burst still asks for a further shot.</summary>
    private int count;
    private float tickCount;

    private HeldWeapon Weapon => Hero.Weapon;

    public override string Name => "Hit";

    public override string GetID() => "kXIizUCpbmDBUuQk";

    public override TreeStatus OnUpdate()
    {
        var command = Hero.CurrentCommand!;
        var target = command.currentAttackTarget;
        command.IsAttackFinish = GameVariable.IsAttackFinish = true;

        if (!Weapon.IsGun) DoColdWeaponAttack(target);
        else if (!DoShotLogic(target)) return TreeStatus.Success;

        Hero.SetIsBattleState();
        SoundManger.instance.PlayFXbyWeaponId(Weapon.ID, Hero.Transform.Position, ishit: false, ismental: 0);
        Weapon.DropWeaponDurabilityAndBullet(hasTarget: target != null);
        return TreeStatus.Success;
    }

    // An enemy that was clicked needs none of this: the hero stays with it anyway.
    public override void FixedStep()
    {
        if (count < 1 || !GameVariable.IsTouchAttackBtn || Hero == null) return;
        if ((tickCount += Time.FixedDelta) <= BurstGap) return;

        tickCount = 0;
        if (!CanFireTarget())
        {
            count = 0;
            return;
        }

        count--;
        var command = PlayerCommandArgBD.Attack(GetTarget());
        command.IsContinueHit = true;
        Hero.BrainBD.PushNewCommand(command, isCaheRuningCommand: false);
    }

    protected override void OnAwake() => count = 0;

    private bool CanFireTarget() => Weapon.BurstShots > 0 && Weapon.IsLoaded;

    private SceneObject? GetTarget()
    {
        if (Hero.CurrentCommand is { IsHaveCommandTarget: true, currentAttackTarget: { } aimed } && aimed != null) return aimed;

        Hero.TurnToStick();
        return Hero.FindEnemy(Weapon.Reach);
    }

    private void DoColdWeaponAttack(SceneObject? target)
    {
        if (target == null)
        {
            Weapon.StrikeAir();
            return;
        }

        var hit = Weapon.GetHitInfoData();
        Weapon.Strike(target, hit);
        if (Hero.grip == Grip.Kind.Heavy && !hit.IsMiss) CameraFollow.Main?.Shake();
    }

    /// <returns>False when the gun isn't in his hand yet. That costs nothing, and he takes it up.</returns>
    private bool DoShotLogic(SceneObject? target)
    {
        if (Hero.shellPH == null || Hero.gunPointPH == null)
        {
            Hero.BrainBD.ChangeWeapon(isCaheRuningCommand: true);
            return false;
        }

        (count, tickCount) = (Weapon.BurstShots, 0);
        // The animator steps later in the frame, and until then the muzzle would be where he carried it.
        Hero.animator.Play("Attack");
        HeldWeapon.DumpShell(Weapon.Template(WeaponPart.Shell), Hero.shellPH.Position, Hero.Facing);
        DoDumpSpark(Hero.gunPointPH);
        DoShoot(Hero.gunPointPH.Position, target);
        Kick();
        return true;
    }

    /// <summary>It hangs on the muzzle, which kicks in the same frame.</summary>
    private void DoDumpSpark(Transform muzzle) =>
        PoolMgr.Instance.GetObject(Weapon.Template(WeaponPart.Spark), Vector2.Zero, muzzle.SceneObject);

    private void DoShoot(Vector2 muzzle, SceneObject? target)
    {
        if (Weapon.BurstShots > 0) muzzle += GunParts.Scatter();
        Weapon.Show(WeaponPart.Bullet, muzzle, Hero.Facing)?.GetComponent<GunBullet>()!
            .Shoot(Hero.Facing, target, Weapon.GetHitInfoData(), Hero.SceneObject, Weapon.Template(WeaponPart.Hit));
    }

    private void Kick()
    {
        if (Hero.grip == Grip.Kind.LongGun) CameraFollow.Main?.Shake();
        if (Weapon.Recoil <= 0) return;

        Hero.rigid2D.AddImpulse(-Hero.Facing * Weapon.Recoil);
        Hero.SetOffPhysicControlTime(KickSeconds);
    }
}
