namespace KeepTheLamp;

/// <summary>Makes the enemy the goal of the hero's walk, up to the reach of his weapon.</summary>
public sealed class SetMoveArgDuringAttack : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        Command.targetKind = PlayerCommandArgBD.TARGET_KIND.ATTACK;
        Command.stopDistance = holder.Weapon.Reach;
        return TreeStatus.Success;
    }
}
