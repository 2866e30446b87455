namespace KeepTheLamp;

/// <summary>Carries out the zombie's blow or special attack.</summary>
public sealed class ZombieAttackTargetBD : ActorTask<ZombieObjectHolder>
{
    public enum ATTACK_TYPE { NORMAL, SKILL }

    public ATTACK_TYPE attackType;

    protected override TreeStatus OnUpdate()
    {
        if (holder.CurrentCommand is not { } command) return TreeStatus.Failure;

        var victim = command.currentAttackTarget != null ? command.currentAttackTarget.GetComponent<IAttackableObject>() : null;
        var proxy = GetComponent<ActorAttackProxyBase>()!;
        if (attackType == ATTACK_TYPE.SKILL) proxy.SkillAttack(victim);
        else proxy.NormalAttack(victim);
        if (holder.isBoss) ShakeCamera.IfInView(Transform.Position);
        if (GlobalConfig.IsSurvival) GetComponent<NPCObjectHolder>()?.ShowAttackTips();
        return TreeStatus.Success;
    }
}
