namespace KeepTheLamp;

/// <summary>However its branch ends, the boss's long trick is over.</summary>
public sealed class InterruptSkill2ToWhenReturn : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status)
    {
        GetComponent<BasicZombieSkill2AttackProxy>()?.OnSkillInterrupted();
        return status;
    }
}
