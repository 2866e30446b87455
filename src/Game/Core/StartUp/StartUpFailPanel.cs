namespace KeepTheLamp;

/// <summary>The update broke off: once more, or play as it is.</summary>
public sealed class StartUpFailPanel : Component
{
    public Button retry;
    public Button cancel;

    protected override void OnStart()
    {
        retry.Clicked += () =>
        {
            GameManager.Instance.StartLoadResource();
            SceneObject.SetActive(false);
        };
        cancel.Clicked += GameManager.Instance.OnResourceInited;
    }
}
