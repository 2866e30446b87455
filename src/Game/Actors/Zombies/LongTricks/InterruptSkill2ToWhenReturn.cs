namespace KeepTheLamp;

/// <summary>Ends the boss's long attack when its branch ends, in whichever way.</summary>
public sealed class InterruptSkill2ToWhenReturn : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status)
    {
        GetComponent<BasicZombieSkill2AttackProxy>()?.OnSkillInterrupted();
        return status;
    }
}
