namespace KeepTheLamp;

/// <summary>
/// The game's signals. Each folder of the game declares those that it sends. A component listens with <see cref="Component.Listen"/>.
/// Listeners that are added in another way stay when the scene changes. Hot-fix scripts use these names.
/// </summary>
public sealed partial class DelegateMgr : Singleton<DelegateMgr>
{
    /// <summary>Sent when a scene that was loaded behind the loading screen is ready.</summary>
    public readonly Signal changeSceneFinish = new();

    /// <summary>True shows the sign that the game waits for the server, false hides it.</summary>
    public readonly Signal<bool> handleLoadingUI = new();

    /// <summary>Survival game: the player has changed to another hero. The value is the number of the new one.</summary>
    public readonly Signal<int> changeRole = new();

    /// <summary>
    /// Survival game: the new hero stands in the scene, and the old one is about to go. The value is the number of the new one.
    /// </summary>
    public readonly Signal<int> preChangeRole = new();
}
