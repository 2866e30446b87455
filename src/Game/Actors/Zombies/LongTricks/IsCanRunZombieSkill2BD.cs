namespace KeepTheLamp;

/// <summary>It is time for the boss's long trick.</summary>
public sealed class IsCanRunZombieSkill2BD : TreeTask
{
    protected override TreeStatus OnUpdate() =>
        SuccessIf(GetComponent<BasicZombieSkill2AttackProxy>() is { } trick && trick.IsCanRunSkill());
}
