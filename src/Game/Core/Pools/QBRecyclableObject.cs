namespace KeepTheLamp;

/// <summary>A component that is used again and again: it hears when it is handed out and when it is taken back.</summary>
public abstract class QBRecyclableObject : Component
{
    private bool mIsInitialzied;

    /// <summary>Before the first <see cref="OnRestore"/>.</summary>
    protected virtual void Initialize() { }

    protected virtual void OnRestore() { }

    protected virtual void OnRecyle() { }

    protected sealed override void OnActive()
    {
        if (!mIsInitialzied)
        {
            mIsInitialzied = true;
            Initialize();
        }
        OnRestore();
    }

    protected sealed override void OnInactive() => OnRecyle();
}
