namespace KeepTheLamp;

// The hero's weapon, and the enemies that it reaches.
public sealed partial class PlayerObjectHolder
{
    /// <summary>The pose of the arms for carrying supplies, which is that for a pistol.</summary>
    public const int CarryingPose = 2;

    private const float EyeHeight = 0.5f;
    private const float AutoTargetReach = 7;
    private const int MeleeSpeedRow = 14;

    private readonly List<RayHit> ahead = [], behind = [], walls = [];
    private readonly int wallLayer = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);

    /// <summary>The factor for the speed of blows in the survival game.</summary>
    public static float MeleeSpeed => RedesignConfig.Instance.GetRedesignValueInfoById(MeleeSpeedRow)?.value ?? 1;

    /// <summary>The rules for the weapon in hand, which differ between the modes.</summary>
    public HeldWeapon Weapon => field ??= GlobalConfig.IsStoryMode ? new StoryWeapon(this) : new SurvivalWeapon(this);

    public Grip.Kind grip { get; private set; }

    // The muzzle of the gun, and the place where its shells come out
    public Transform? gunPointPH { get; private set; }
    public Transform? shellPH { get; private set; }

    private Vector2 Eyes => Transform.Position + new Vector2(0, EyeHeight);

    /// <summary>The distance to the next wall or closed door; <paramref name="most"/> if there is none so near.</summary>
    public float FreeWay(Vector2 direction, float most)
    {
        Physics.CastRay(Eyes, direction, most, wallLayer, walls);
        return walls.Count > 0 ? walls[0].Distance : most;
    }

    /// <summary>Turns the hero to the side of the joystick for the next attack. He doesn't walk while he attacks.</summary>
    public void TurnToStick()
    {
        if (GameVariable.StickDirection != 0 && !GameVariable.IsAutoSelectTarget)
            TurnTo(Transform.Position.X + GameVariable.StickDirection);
    }

    /// <summary>The enemy that the fire button attacks. With automatic aiming, it can also be further away or behind the hero.</summary>
    public SceneObject? FindEnemy() => FindEnemy(GameVariable.IsAutoSelectTarget ? Math.Max(Weapon.Reach, AutoTargetReach) : Weapon.Reach);

    public SceneObject? FindEnemy(float reach)
    {
        var layers = Tools.Instance.GetSerachLayer();
        Physics.CastRay(Eyes, Facing, FreeWay(Facing, reach), layers, ahead);
        if (GameVariable.IsAutoSelectTarget) Physics.CastRay(Eyes, -Facing, FreeWay(-Facing, reach), layers, behind);
        return Tools.Instance.GetTarget(ahead, GameVariable.IsAutoSelectTarget ? behind : null, minRange: 0);
    }

    /// <summary>Changes to the chosen weapon. For a gun, the ammunition is shown above the hero.</summary>
    public void UpdateWeapon()
    {
        foreach (var held in weaponRigTrans.SceneObject.Children.Where(child => child.Name != GlobalConfig.TD_PICK_UP_ITEM_NAME).ToList())
            held.Destroy();
        foreach (var icon in bulletIconPH.SceneObject.GetComponentsBelow<GunBulletIconCp>()) GeneralUtils.QBRecylseToPool(icon.SceneObject);

        (grip, gunPointPH, shellPH) = (Grip.Kind.Fists, null, null);
        if (Weapon.Template(WeaponPart.Weapon) is { } model) TakeInHand(model.Copy(weaponRigTrans.SceneObject));
        animator.SetInt("grip", (int)(DFGameMgr.Instance.havePickUpItem ? Grip.Kind.Pistol : grip));

        // Loaded now, so that the first blow isn't delayed.
        foreach (var part in Enum.GetValues<WeaponPart>()) Weapon.Template(part);

        var rounds = PoolMgr.Instance.GetObject(Weapon.Template(WeaponPart.BulletIcon), Vector2.Zero, bulletIconPH.SceneObject);
        if (rounds != null)
            rounds.GetComponent<GunBulletIconCp>()!.Initialize(GlobalConfig.IsStoryMode ? null : CurrentCommand!.weaponMeta);
    }

    /// <summary>Shows the supplies that the hero carries to the cannons. Without any left, he takes his weapon again.</summary>
    public void UpdatePickUpItem()
    {
        var load = weaponRigTrans.SceneObject.Find(GlobalConfig.TD_PICK_UP_ITEM_NAME);
        if (!DFGameMgr.Instance.havePickUpItem)
        {
            if (load != null) load.Destroy();
            BrainBD.ChangeWeapon(resumesLater: false);
            return;
        }
        if (load == null) load = Resources.Load<ObjectTemplate>("Prefab/GameScene/TD/PickItem")!.Copy(weaponRigTrans.SceneObject);
        load.Name = GlobalConfig.TD_PICK_UP_ITEM_NAME;
        load.GetComponent<TDPickUpItem>()!.Refresh();
        animator.SetInt("weaponType", CarryingPose);
    }

    public override void PrepareAnimation(AnimationConfig.TRIGGER trigger, Animator animator)
    {
        var isAttack = trigger == AnimationConfig.TRIGGER.playAttackTrigger;
        animator.speed = isAttack ? Weapon.ClipSpeed : 1;
        if (!isAttack) return;

        GameVariable.IsAttackFinish = false;
        var isSuitsBlow = Weapon is SurvivalWeapon { PoweredSuit: not null };
        animator.SetInt("IronIndex", isSuitsBlow ? IronmanMgr.Instance.PlayAttackEffect(this) : IronmanMgr.NoClip);
    }

    private void TakeInHand(SceneObject model)
    {
        grip = model.GetComponent<Grip>()!.kind;
        gunPointPH = model.Find("sparkPH")?.Transform;
        shellPH = model.Find("shellPH")?.Transform;
    }
}
