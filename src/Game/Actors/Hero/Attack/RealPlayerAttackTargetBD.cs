namespace KeepTheLamp;

/// <summary>Carries out one shot or blow of the hero. An automatic gun goes on firing while the button is held.</summary>
public sealed class RealPlayerAttackTargetBD : RealTaskActionBase
{
    private const float BurstGap = 0.1f;

    /// <summary>For how long the recoil of a gun pushes the hero back.</summary>
    private const float KickSeconds = 0.06f;

    /// <summary>How many shots of the burst are left.</summary>
    private int shotsLeft;
    private float sinceLastShot;

    private HeldWeapon Weapon => Hero.Weapon;

    public override string Name => "Hit";

    public override string GetID() => "kXIizUCpbmDBUuQk";

    public override TreeStatus OnUpdate()
    {
        var command = Hero.CurrentCommand!;
        var target = command.currentAttackTarget;
        // The swing is over. Whatever the blow hits, the hero may walk again, and a command without an enemy is done.
        command.IsAttackFinish = GameVariable.IsAttackFinish = true;

        if (!Weapon.IsGun) DoColdWeaponAttack(target);
        else if (!DoShotLogic(target)) return TreeStatus.Success;

        Hero.SetIsBattleState();
        SoundManger.instance.PlayFXbyWeaponId(Weapon.ID, Hero.Transform.Position, isHit: false, metal: 0);
        Weapon.DropWeaponDurabilityAndBullet(hasTarget: target != null);
        return TreeStatus.Success;
    }

    // Goes on with a burst while the button is held. A tapped enemy needs none, since the hero attacks it again and again.
    public override void FixedStep()
    {
        if (shotsLeft < 1 || !GameVariable.IsTouchAttackBtn || Hero == null) return;
        if ((sinceLastShot += Time.FixedDelta) <= BurstGap) return;

        sinceLastShot = 0;
        if (!CanFireTarget())
        {
            shotsLeft = 0;
            return;
        }

        shotsLeft--;
        var command = PlayerCommandArgBD.Attack(GetTarget());
        command.IsContinueHit = true;
        Hero.BrainBD.PushNewCommand(command, resumesLater: false);
    }

    protected override void OnAwake() => shotsLeft = 0;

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

    /// <returns>False when the gun isn't in the hero's hand yet. Then he takes it, and no shot is used up.</returns>
    private bool DoShotLogic(SceneObject? target)
    {
        if (Hero.shellPH == null || Hero.gunPointPH == null)
        {
            Hero.BrainBD.ChangeWeapon(resumesLater: true);
            return false;
        }

        (shotsLeft, sinceLastShot) = (Weapon.BurstShots, 0);
        // Played at once, since the animator steps only later in the frame, and the muzzle has to be in its place now.
        Hero.animator.Play("Attack");
        HeldWeapon.DumpShell(Weapon.Template(WeaponPart.Shell), Hero.shellPH.Position, Hero.Facing);
        DoDumpSpark(Hero.gunPointPH);
        DoShoot(Hero.gunPointPH.Position, target);
        Kick();
        return true;
    }

    /// <summary>Shows the flash of the gun as a child of the muzzle, so that it moves with the recoil.</summary>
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
