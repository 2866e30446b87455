namespace KeepTheLamp;

/// <summary>Asks whether new content may come; after a failure, whether to try again. Without it the game goes on as it is.</summary>
public sealed class StartUpTipPanel : Component
{
    public Button confirm;
    public Button cancel;

    protected override void OnStart()
    {
        confirm.Clicked += () => Leave(GameManager.Instance.StartLoadResource);
        cancel.Clicked += () => Leave(GameManager.Instance.OnResourceInited);
    }

    private void Leave(Action goOn)
    {
        SceneObject.SetActive(false);
        goOn();
    }
}
