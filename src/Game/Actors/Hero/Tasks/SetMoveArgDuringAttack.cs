namespace KeepTheLamp;

/// <summary>The hero is to walk up to his enemy until his weapon reaches it.</summary>
public sealed class SetMoveArgDuringAttack : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        Command.targetKind = PlayerCommandArgBD.TARGET_KIND.ATTACK;
        Command.stopDistance = holder.Weapon.Reach;
        return TreeStatus.Success;
    }
}
