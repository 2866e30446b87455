namespace KeepTheLamp;

/// <summary>Runs the boss's long attack to its end.</summary>
public sealed class ZombieSkill2AttackTargetBD : TreeTask
{
    protected override void OnStart() => GetComponent<BasicZombieSkill2AttackProxy>()?.StartRunSkill();

    protected override TreeStatus OnUpdate() => GetComponent<BasicZombieSkill2AttackProxy>()?.UpdateSkill() ?? TreeStatus.Failure;
}
