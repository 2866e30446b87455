namespace KeepTheLamp;

/// <summary>Base of components on pooled objects. They are told when the object is taken from the pool and when it goes back.</summary>
public abstract class QBRecyclableObject : Component
{
    private bool isInitialized;

    /// <summary>Called once, before the first <see cref="OnRestore"/>.</summary>
    protected virtual void Initialize() { }

    protected virtual void OnRestore() { }

    protected virtual void OnRecyle() { }

    protected sealed override void OnActive()
    {
        if (!isInitialized)
        {
            isInitialized = true;
            Initialize();
        }
        OnRestore();
    }

    protected sealed override void OnInactive() => OnRecyle();
}
