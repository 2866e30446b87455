namespace KeepTheLamp;

/// <summary>What a zombie, a boss or a trader is to do.</summary>
public sealed class ZombieCommandArgBD : ActorCommandArgBasic
{
    public enum COMMAND_TYPE { NONE, IDEL, ALERT, CHASE_ATTACK, BEATEN, DIDE_CHEST, BREAK, PATROL }

    public COMMAND_TYPE commandType;

    /// <summary>Whom it is after.</summary>
    public SceneObject? aimTarget;

    /// <summary>What it strikes now: him, or the door before him.</summary>
    public SceneObject? currentAttackTarget;

    /// <summary>Where it walks now: to him, or to the lift.</summary>
    public SceneObject? currentMoveToTarget;

    public override Vector2 TargetPosV3 => aimTarget != null ? aimTarget.Transform.Position : Vector2.Zero;

    public override bool IsHaveCommandTarget => commandType == COMMAND_TYPE.IDEL || aimTarget != null;

    public SceneObject? GetTargetByType(BDConfig.ZOMBIE_TARGET_TYPE _targetType) => Target(_targetType);

    public void ResetTargetByType(BDConfig.ZOMBIE_TARGET_TYPE _targetType, SceneObject? target) => Target(_targetType) = target;

    private ref SceneObject? Target(BDConfig.ZOMBIE_TARGET_TYPE _targetType)
    {
        switch (_targetType)
        {
            case BDConfig.ZOMBIE_TARGET_TYPE.AIM_TARGET: return ref aimTarget;
            case BDConfig.ZOMBIE_TARGET_TYPE.ATTACK_TARGET: return ref currentAttackTarget;
            case BDConfig.ZOMBIE_TARGET_TYPE.MOVE_TO_TARGET: return ref currentMoveToTarget;
            default: throw new ArgumentOutOfRangeException(nameof(_targetType), _targetType, null);
        }
    }
}
