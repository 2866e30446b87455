namespace KeepTheLamp;

/// <summary>A command for the hero. Every key and tap is turned into one.</summary>
public sealed class PlayerCommandArgBD : ActorCommandArgBasic
{
    public enum COMMAND_TYPE { NONE, IDEL, PLAY_BEATEN_EFFECT, THROW_ITEM, USE_ITEM, CHANGE_WEAPON, ATTACK, EXPLORE, MOVE, BEATEN, RELOAD }

    public enum TARGET_KIND { ATTACK, EXPLORE, MOVE }

    /// <summary>Whether the hero goes to an object, which may move, or to a fixed place.</summary>
    public enum TARGET_TYPE { TRANSFROM, POS }

    private const float NearEnough = 0.4f;

    public COMMAND_TYPE commandType;
    public TARGET_KIND targetKind;
    public TARGET_TYPE targetType;

    // The weapon in hand, which is set when the command begins
    public ItemVo? weaponVo;
    public MetaWeaponInfo? weaponMeta;
    public int weaponReformLv;
    public float weaponATKMultiple;
    public float weaponRangeMultiple;
    public float weaponCriticalMultiple;

    // For attacks
    public SceneObject? currentAttackTarget;
    public bool IsAttackFinish;

    /// <summary>Whether the hero goes on fighting the enemy after the first blow.</summary>
    public bool CanSelect = true;

    /// <summary>Whether this is another shot of a burst.</summary>
    public bool IsContinueHit;

    // For searching
    public IInteractiveable? searchItem;
    public SceneObject? searchItemGo;

    // For throwing, eating and reloading
    public ObjectTemplate? ThrowOrEatItemPrefab;
    public ItemVo? throwOrEatItemVo;

    /// <summary>The item of the story mode.</summary>
    public int itemId;

    // For walking
    public Transform? moveAimTarget;
    public Vector2 moveAimPosV3;

    /// <summary>How near the hero has to be to have arrived.</summary>
    public float stopDistance;

    public override Vector2 TargetPosV3 => targetKind switch
    {
        TARGET_KIND.ATTACK => PlaceOf(currentAttackTarget != null ? currentAttackTarget.Transform : Tools.Instance.GetPlayer()),
        TARGET_KIND.MOVE when targetType == TARGET_TYPE.POS => moveAimPosV3,
        _ => PlaceOf(Aim),
    };

    public override bool IsHaveCommandTarget => targetKind switch
    {
        TARGET_KIND.ATTACK => HasEnemy,
        TARGET_KIND.EXPLORE => searchItem != null && searchItemGo != null,
        _ => targetType == TARGET_TYPE.POS || moveAimTarget != null,
    };

    private bool HasEnemy => currentAttackTarget == null
        ? !IsAttackFinish
        : (CanSelect || !IsAttackFinish) && currentAttackTarget.GetComponent<IAttackableObject>() is { } enemy && !enemy.IsDead();

    // A body is searched at its mark, since its middle isn't at the place where the zombie stood.
    private Transform? Aim
    {
        get
        {
            if (moveAimTarget == null || !moveAimTarget.SceneObject.Name.Contains("DeadChest")) return moveAimTarget;
            var mark = moveAimTarget.SceneObject.Find("IconMark");
            return mark != null ? mark.Transform : moveAimTarget;
        }
    }

    public static PlayerCommandArgBD Move(Vector2 place) => new()
    {
        commandType = COMMAND_TYPE.MOVE,
        targetKind = TARGET_KIND.MOVE,
        targetType = TARGET_TYPE.POS,
        moveAimPosV3 = place,
        stopDistance = NearEnough,
    };

    /// <summary>A command for one blow or shot, at an enemy or, with null, at the air.</summary>
    public static PlayerCommandArgBD Attack(SceneObject? target) =>
        new() { commandType = COMMAND_TYPE.ATTACK, targetKind = TARGET_KIND.ATTACK, currentAttackTarget = target, CanSelect = false };

    private static Vector2 PlaceOf(Transform? somebody) => somebody != null ? somebody.Position : Vector2.Zero;
}
