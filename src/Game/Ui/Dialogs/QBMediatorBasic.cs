namespace KeepTheLamp;

/// <summary>
/// Base of the classes that do the work behind a dialog: the dialog sends notifications, and they act on them. There is one object of each,
/// which listens in every scene.
/// </summary>
public abstract class QBMediatorBasic
{
    /// <summary>Adds the listeners. This is called again whenever all listeners were removed by a change of scene.</summary>
    public virtual void RegisterEvent() { }
}
