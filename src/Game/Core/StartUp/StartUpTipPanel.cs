namespace KeepTheLamp;

/// <summary>
/// Asks the player whether to download an update, and after a failure whether to try again. After a no, the game starts without it.
/// </summary>
public sealed class StartUpTipPanel : Component
{
    public Button confirm;
    public Button cancel;

    protected override void OnStart()
    {
        ButtonEvents.Bind(confirm, () => Leave(GameManager.Instance.StartLoadResource), SoundManger.FX.GUI_Click);
        ButtonEvents.Bind(cancel, () => Leave(GameManager.Instance.OnResourceInited), SoundManger.FX.GUI_Click);
    }

    private void Leave(Action goOn)
    {
        SceneObject.SetActive(false);
        goOn();
    }
}
