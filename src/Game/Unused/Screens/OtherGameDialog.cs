namespace KeepTheLamp;

/// <summary>Leads to the store's page of another game, where the settings name one.</summary>
[NoScripts]
public sealed class OtherGameDialog : QBDialogBasic
{
    public void OnClickGoOtherGameBtn()
    {
        if (Browser.CanOpen(Settings.Current.OtherGamePage)) Browser.Open(Settings.Current.OtherGamePage);
        Close();
    }
}
