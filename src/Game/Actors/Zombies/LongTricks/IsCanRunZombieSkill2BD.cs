namespace KeepTheLamp;

/// <summary>Succeeds if the boss can use its long attack now.</summary>
public sealed class IsCanRunZombieSkill2BD : TreeTask
{
    protected override TreeStatus OnUpdate() =>
        SuccessIf(GetComponent<BasicZombieSkill2AttackProxy>() is { } trick && trick.IsCanRunSkill());
}
