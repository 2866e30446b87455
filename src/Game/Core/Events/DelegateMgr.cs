namespace KeepTheLamp;

/// <summary>
/// The game's signals. Each folder of the game holds those that it sends. A component hears them by
/// <see cref="Component.Listen"/>; whatever else is added outlives every scene. Scripts use their names.
/// </summary>
public sealed partial class DelegateMgr : Singleton<DelegateMgr>
{
    /// <summary>A scene that was loaded behind the loading screen is there.</summary>
    public readonly Signal changeSceneFinish = new();

    /// <summary>True shows the sign that the server is being waited for, false hides it.</summary>
    public readonly Signal<bool> handleLoadingUI = new();

    /// <summary>Survival game: the player plays another hero from now on; its number.</summary>
    public readonly Signal<int> changeRole = new();

    /// <summary>Survival game: the next hero stands there, and the one before is about to go. The number of the next.</summary>
    public readonly Signal<int> preChangeRole = new();
}
