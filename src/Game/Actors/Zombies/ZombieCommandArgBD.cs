namespace KeepTheLamp;

/// <summary>A command for a zombie, a boss or a person.</summary>
public sealed class ZombieCommandArgBD : ActorCommandArgBasic
{
    /// <summary>
    /// What the zombie does. With <c>DIDE_CHEST</c> it falls and leaves a body to search. <c>BREAK</c> only ends what it was doing.
    /// </summary>
    public enum COMMAND_TYPE { NONE, IDEL, ALERT, CHASE_ATTACK, BEATEN, DIDE_CHEST, BREAK, PATROL }

    public COMMAND_TYPE commandType;

    /// <summary>The enemy that it follows.</summary>
    public SceneObject? aimTarget;

    /// <summary>The present target of its blows: the enemy, or a door on the way.</summary>
    public SceneObject? currentAttackTarget;

    /// <summary>The present goal of its walk: the enemy, or a lift.</summary>
    public SceneObject? currentMoveToTarget;

    public override Vector2 TargetPosV3 => aimTarget != null ? aimTarget.Transform.Position : Vector2.Zero;

    public override bool IsHaveCommandTarget => commandType == COMMAND_TYPE.IDEL || aimTarget != null;

    public SceneObject? GetTargetByType(BDConfig.ZOMBIE_TARGET_TYPE type) => Target(type);

    public void ResetTargetByType(BDConfig.ZOMBIE_TARGET_TYPE type, SceneObject? target) => Target(type) = target;

    private ref SceneObject? Target(BDConfig.ZOMBIE_TARGET_TYPE type)
    {
        switch (type)
        {
            case BDConfig.ZOMBIE_TARGET_TYPE.AIM_TARGET: return ref aimTarget;
            case BDConfig.ZOMBIE_TARGET_TYPE.ATTACK_TARGET: return ref currentAttackTarget;
            case BDConfig.ZOMBIE_TARGET_TYPE.MOVE_TO_TARGET: return ref currentMoveToTarget;
            default: throw new ArgumentOutOfRangeException(nameof(type), type, null);
        }
    }
}
