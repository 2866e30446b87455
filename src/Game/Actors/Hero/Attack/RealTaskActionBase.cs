namespace KeepTheLamp;

/// <summary>Base of the steps of the hero's attack that several branches of his behaviour tree share.</summary>
public abstract class RealTaskActionBase
{
    /// <summary>The hero whose tree was set up last.</summary>
    protected PlayerObjectHolder Hero { get; private set; }

    /// <summary>The name by which a <see cref="WrapTaskAction"/> finds this step.</summary>
    public abstract string Name { get; }

    /// <summary>Another name for it, for tree files that come with an update.</summary>
    public abstract string GetID();

    public void Initialize(PlayerObjectHolder hero)
    {
        Hero = hero;
        OnAwake();
    }

    public virtual void OnStart() { }

    public virtual void FixedStep() { }

    public abstract TreeStatus OnUpdate();

    protected virtual void OnAwake() { }
}
