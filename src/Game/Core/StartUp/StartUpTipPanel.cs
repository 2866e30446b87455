namespace KeepTheLamp;

/// <summary>Asks whether the new content may come.</summary>
public sealed class StartUpTipPanel : Component
{
    public Button confirm;
    public Button cancel;

    protected override void OnStart()
    {
        confirm.Clicked += () =>
        {
            GameManager.Instance.StartLoadResource();
            SceneObject.SetActive(false);
        };
        cancel.Clicked += GameManager.Instance.OnResourceInited;
    }
}
