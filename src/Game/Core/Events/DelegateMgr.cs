namespace KeepTheLamp;

/// <summary>
/// The game's signals. Each folder of the game holds those that it sends. A component hears them by
/// <see cref="Component.Listen"/>; whatever else is added outlives every scene. Scripts use their names.
/// </summary>
public sealed partial class DelegateMgr : Singleton<DelegateMgr>
{
    public readonly Signal changeSceneFinish = new();

    public readonly Signal<bool> handleLoadingUI = new();

    public readonly Signal<int> changeRole = new();

    public readonly Signal<int> preChangeRole = new();
}
