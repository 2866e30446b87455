namespace KeepTheLamp;

/// <summary>It is time for the boss's trick, and somebody is near enough for it.</summary>
public sealed class IsCanRunBossSkill : TreeTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(GetComponent<BasicZombieAttackProxy>() is { } proxy && proxy.IsCanRunSkill());
}
