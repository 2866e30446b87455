namespace KeepTheLamp;

/// <summary>
/// Events by type: add a listener with +=, take it off with -=, fire with <c>?.Invoke</c>. Each folder of the game holds those
/// that it fires. No scene change takes listeners off, so components do it when they become inactive.
/// </summary>
public sealed partial class DelegateMgr : Singleton<DelegateMgr>
{
    public Action? changeSceneFinish;

    public delegate void HandleLoadingUI(bool show);
    public HandleLoadingUI? handleLoadingUI;

    public delegate void ChangeRole(int index);
    public ChangeRole? changeRole;

    public delegate void PreChangeRole(int index);
    public PreChangeRole? preChangeRole;
}
