namespace KeepTheLamp;

/// <summary>
/// Does the work behind a dialog, on what the dialog announces. There is one of each for the whole process, and it
/// listens in every scene.
/// </summary>
public abstract class QBMediatorBasic
{
    /// <summary>Add all listeners here. Called once more whenever the bus was emptied.</summary>
    public virtual void RegisterEvent() { }
}
