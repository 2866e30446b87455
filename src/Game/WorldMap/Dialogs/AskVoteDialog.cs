namespace KeepTheLamp;

/// <summary>Leads to the page of the store on which the game can be rated.</summary>
public sealed class AskVoteDialog : QBDialogBasic
{
    [NoScripts]
    public void OnClickGoVoteBtn()
    {
        var page = BigMapAskForVotePopHelper.Store switch
        {
            "zorvix" => Settings.Current.ZorvixStorePage,
            "quml" => Settings.Current.QumlStorePage,
            _ => "",
        };
        if (page != "") Browser.Open(page);
        Close();
    }
}
