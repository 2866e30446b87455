namespace KeepTheLamp;

/// <summary>Carries out an attack, once the actor's tree has decided on it.</summary>
public abstract class ActorAttackProxyBase : Component
{
    public abstract void NormalAttack(IAttackableObject? target);

    public virtual void SkillAttack(IAttackableObject? target) => NormalAttack(target);
}
