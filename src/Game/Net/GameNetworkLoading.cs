namespace KeepTheLamp;

/// <summary>Covers the screen while the game waits for an answer. Of several requests the latest decides whether it shows.</summary>
public sealed class GameNetworkLoading : Component
{
    public SceneObject loadingIcon;

    public void UpdateView(bool show) => loadingIcon.SetActive(show);

    protected override void OnCreate()
    {
        if (SceneObject.Parent != null) Scenes.Keep(SceneObject.Parent);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.handleLoadingUI, UpdateView);
        UpdateView(false);
    }
}
