namespace KeepTheLamp;

/// <summary>Runs for as long as the boss's long trick does.</summary>
public sealed class ZombieSkill2AttackTargetBD : TreeTask
{
    protected override void OnStart() => GetComponent<BasicZombieSkill2AttackProxy>()?.StartRunSkill();

    protected override TreeStatus OnUpdate() => GetComponent<BasicZombieSkill2AttackProxy>()?.UpdateSkill() ?? TreeStatus.Failure;
}
