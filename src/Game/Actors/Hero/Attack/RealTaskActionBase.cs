namespace KeepTheLamp;

/// <summary>A step of the hero's attack that all branches of his tree share, with all that it remembers.</summary>
public abstract class RealTaskActionBase
{
    /// <summary>Whose tree was set up last.</summary>
    protected PlayerObjectHolder Hero { get; private set; }

    /// <summary>By which a <see cref="WrapTaskAction"/> asks for it.</summary>
    public abstract string Name { get; }

    /// <summary>Another name, for trees that come with an update.</summary>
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
