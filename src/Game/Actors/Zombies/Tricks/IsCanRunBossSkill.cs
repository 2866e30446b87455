namespace KeepTheLamp;

/// <summary>Succeeds if the boss can use its special attack now, and an enemy is near enough.</summary>
public sealed class IsCanRunBossSkill : TreeTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(GetComponent<BasicZombieAttackProxy>() is { } proxy && proxy.IsCanRunSkill());
}
