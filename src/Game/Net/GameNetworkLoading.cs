namespace KeepTheLamp;

/// <summary>The cover over the screen while an answer is on its way. It follows whoever spoke last.</summary>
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
