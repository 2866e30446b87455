namespace KeepTheLamp;

/// <summary>Base of the components that carry out an actor's attack when its behaviour tree asks for it.</summary>
public abstract class ActorAttackProxyBase : Component
{
    public abstract void NormalAttack(IAttackableObject? target);

    public virtual void SkillAttack(IAttackableObject? target) => NormalAttack(target);
}
