namespace KeepTheLamp;

/// <summary>
/// Tells the player to sign in to Game Center, and opens the page that explains it if the settings name one. Only scripts open it.
/// </summary>
[NoScripts]
public sealed class GameCenterLoginDialog : QBDialogBasic
{
    public Button okBtn;

    public override void OnShow() => okBtn.interactable = Browser.CanOpen(Settings.Current.GameCenterPage);

    public void OnClickOkBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Browser.Open(Settings.Current.GameCenterPage);
    }
}
