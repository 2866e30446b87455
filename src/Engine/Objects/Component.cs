namespace KeepTheLamp.Engine;

/// <summary>
/// One ability of a scene object. Its public fields are its data: templates set them and copies carry them.
/// </summary>
public abstract class Component : EngineObject
{
    private bool isEnabled = true;
    private bool isCreated;
    private bool isStarted;
    private bool isActivating;
    private Subscriptions? whileActive;
    private Subscriptions? untilDestroyed;

    /// <summary>Between <see cref="OnActive"/> and <see cref="OnInactive"/>.</summary>
    public bool IsActive { get; private set; }

    public SceneObject SceneObject { get; internal set; }

    public Transform Transform => SceneObject.Transform;

    /// <summary>A disabled component is created with its object, but neither activated nor stepped.</summary>
    [Field]
    public bool enabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value) return;
            isEnabled = value;
            if (value) Activate();
            else Deactivate();
        }
    }

    public T? GetComponent<T>() where T : class => SceneObject.GetComponent<T>();

    /// <summary>
    /// Calls <paramref name="listener"/> whenever the signal is sent. Asked for in <see cref="OnActive"/>, it ends when this component
    /// becomes inactive; anywhere else, such as in <see cref="OnCreate"/>, when it is destroyed. Nobody has to take it off.
    /// </summary>
    public void Listen<TListener>(ISignal<TListener> signal, TListener listener) where TListener : Delegate
    {
        if (IsDestroyed) return;
        var subscriptions = isActivating ? whileActive ??= new Subscriptions() : untilDestroyed ??= new Subscriptions();
        subscriptions.Add(signal, listener);
    }

    /// <summary>Runs at once up to its first wait, and ends when this object becomes inactive.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps, string name = "") => Routines.Start(this, steps, name);

    /// <summary>Calls <paramref name="action"/> after some game time, unless this object becomes inactive before.</summary>
    public Routine After(float seconds, Action action, string name = "") =>
        StartRoutine(Routines.Later(Wait.Seconds(seconds), action), name);

    /// <summary>
    /// Calls <paramref name="action"/> again and again in game time, until it is stopped or this object becomes inactive.
    /// </summary>
    public Routine Repeat(float firstAfter, float every, Action action, string name = "") =>
        StartRoutine(Routines.Repeat(firstAfter, every, action), name);

    public void StopRoutine(string name) => Routines.Stop(this, name);

    public void StopRoutines() => Routines.StopAll(this);

    /// <summary>Takes this component off its object. To remove the whole object, destroy the object.</summary>
    public override void Destroy()
    {
        if (IsDoomed) return;
        Doom();
        Deactivate();
        Routines.StopAll(this);
        SceneObject.Forget(this);
        World.Bury(this);
    }

    /// <summary>Does something as if in <see cref="OnActive"/>: what it listens to ends when this component becomes inactive.</summary>
    protected void DoAsActivating(Action steps)
    {
        isActivating = true;
        try { steps(); }
        finally { isActivating = false; }
    }

    /// <summary>Once, when the object is first active, inside the call that creates, copies or activates it.</summary>
    protected virtual void OnCreate() { }

    /// <summary>Each time the object becomes active, after every <see cref="OnCreate"/> of its tree.</summary>
    protected virtual void OnActive() { }

    /// <summary>Once, before the first step: whoever made the object has set it up by now.</summary>
    protected virtual void OnStart() { }

    /// <summary>Every 0.02 s of game time.</summary>
    protected virtual void OnFixedStep() { }

    protected virtual void OnFrame() { }

    /// <summary>After all routines and tweens: for what follows something that has moved.</summary>
    protected virtual void OnLateFrame() { }

    protected virtual void OnInactive() { }

    protected virtual void OnDestroy() { }

    internal void Create()
    {
        if (isCreated || IsDoomed || !SceneObject.IsActive) return;
        isCreated = true;
        Guard.Run(this, static component => component.OnCreate());
    }

    internal void Activate()
    {
        if (IsActive || IsDoomed || !isCreated || !isEnabled || !SceneObject.IsActive) return;
        IsActive = isActivating = true;
        Guard.Run(this, static component => component.OnActive());
        isActivating = false;
        // It may have switched itself off again.
        if (IsActive) Steps.Add(this, isStarted);
    }

    internal void Start()
    {
        if (!IsActive || isStarted) return;
        isStarted = true;
        Guard.Run(this, static component => component.OnStart());
        if (IsActive) Steps.Add(this, isStarted);
    }

    internal void Deactivate()
    {
        if (!IsActive) return;
        IsActive = false;
        Steps.Remove(this);
        whileActive?.End();
        Guard.Run(this, static component => component.OnInactive());
    }

    internal void Doom()
    {
        IsDoomed = true;
        // Those of a component that has switched itself off as it became active are still there.
        whileActive?.End();
        untilDestroyed?.End();
    }

    internal void End()
    {
        if (isCreated) Guard.Run(this, static component => component.OnDestroy());
    }

    internal void FixedStep() => OnFixedStep();

    internal void Frame() => OnFrame();

    internal void LateFrame() => OnLateFrame();
}
