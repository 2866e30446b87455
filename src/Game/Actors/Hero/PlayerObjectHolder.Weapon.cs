namespace KeepTheLamp;

// What he holds, and whom he can reach with it.
public sealed partial class PlayerObjectHolder
{
    /// <summary>He holds supplies as he holds a pistol.</summary>
    public const int CarryingPose = 2;

    private const float EyeHeight = 0.5f;
    private const float AutoTargetReach = 7;
    private const int MeleeSpeedRow = 14;

    private readonly List<RayHit> ahead = [], behind = [], walls = [];
    private readonly int wallLayer = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);

    /// <summary>How much faster than usual he strikes in the survival game.</summary>
    public static float MeleeSpeed => RedesignConfig.Instance.GetRedesignValueInfoById(MeleeSpeedRow)?.value ?? 1;

    /// <summary>The rules of his weapon, by the mode in which he was made.</summary>
    public HeldWeapon Weapon => field ??= GlobalConfig.IsStoryMode ? new StoryWeapon(this) : new SurvivalWeapon(this);

    public Grip.Kind grip { get; private set; }

    // The muzzle of his gun, and where its shells come out
    public Transform? gunPointPH { get; private set; }
    public Transform? shellPH { get; private set; }

    private Vector2 Eyes => Transform.Position + new Vector2(0, EyeHeight);

    /// <summary>How far it is to the next wall or closed door, or <paramref name="most"/> when there is none so near.</summary>
    public float FreeWay(Vector2 direction, float most)
    {
        Physics.CastRay(Eyes, direction, most, wallLayer, walls);
        return walls.Count > 0 ? walls[0].Distance : most;
    }

    /// <summary>While he attacks the stick doesn't walk him, but it says to which side the next attack goes.</summary>
    public void TurnToStick()
    {
        if (GameVariable.StickDirection != 0 && !GameVariable.IsAutoSelectTarget)
            TurnTo(Transform.Position.X + GameVariable.StickDirection);
    }

    /// <summary>Whom the fire button goes for. With auto-target he looks further, and behind him too.</summary>
    public SceneObject? FindEnemy() => FindEnemy(GameVariable.IsAutoSelectTarget ? Math.Max(Weapon.Reach, AutoTargetReach) : Weapon.Reach);

    public SceneObject? FindEnemy(float reach)
    {
        var layers = Tools.Instance.GetSerachLayer();
        Physics.CastRay(Eyes, Facing, FreeWay(Facing, reach), layers, ahead);
        if (GameVariable.IsAutoSelectTarget) Physics.CastRay(Eyes, -Facing, FreeWay(-Facing, reach), layers, behind);
        return Tools.Instance.GetTarget(ahead, GameVariable.IsAutoSelectTarget ? behind : null, minRange: 0);
    }

    /// <summary>Puts away what he held, and takes up the weapon that is chosen now. A gun shows its ammunition above him.</summary>
    public void UpdateWeapon()
    {
        foreach (var held in weaponRigTrans.SceneObject.Children.Where(child => child.Name != GlobalConfig.TD_PICK_UP_ITEM_NAME).ToList())
            held.Destroy();
        foreach (var icon in bulletIconPH.SceneObject.GetComponentsBelow<GunBulletIconCp>()) GeneralUtils.QBRecylseToPool(icon.SceneObject);

        (grip, gunPointPH, shellPH) = (Grip.Kind.Fists, null, null);
        if (Weapon.Template(WeaponPart.Weapon) is { } model) TakeInHand(model.Copy(weaponRigTrans.SceneObject));
        animator.SetInt("grip", (int)(DFGameMgr.Instance.havePickUpItem ? Grip.Kind.Pistol : grip));

        // Read now, they don't hold up the first blow.
        foreach (var part in Enum.GetValues<WeaponPart>()) Weapon.Template(part);

        var rounds = PoolMgr.Instance.GetObject(Weapon.Template(WeaponPart.BulletIcon), Vector2.Zero, bulletIconPH.SceneObject);
        if (rounds != null)
            rounds.GetComponent<GunBulletIconCp>()!.Initialize(GlobalConfig.IsStoryMode ? null : CurrentCommand!.weaponMeta);
    }

    /// <summary>Shows in his hands what he carries to the cannons. With the last of it gone he takes up a weapon again.</summary>
    public void UpdatePickUpItem()
    {
        var load = weaponRigTrans.SceneObject.Find(GlobalConfig.TD_PICK_UP_ITEM_NAME);
        if (!DFGameMgr.Instance.havePickUpItem)
        {
            if (load != null) load.Destroy();
            BrainBD.ChangeWeapon(isCaheRuningCommand: false);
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
