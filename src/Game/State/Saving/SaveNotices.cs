namespace KeepTheLamp;

/// <summary>Tells the player what could not be saved or read.</summary>
public sealed class SaveNotices
{
    private bool knowsOfFailure;

    /// <summary>Not before the login is over, which sets the language that the player has chosen.</summary>
    public static void Tell(string textKey, Action? answered = null) => new QuietMoment(() =>
    {
        var texts = QuillBoxFacade.I18N;
        QBDialogManger.Instance.Open<CommonMsgOneBtnDialog>(
            dialog => dialog.OnShow(texts.GetText(textKey), texts.GetText("Button_OK"), answered));
    }).Await();

    /// <summary>A change of scene, which often follows a save, takes the message away unread. So it comes until it is answered.</summary>
    public void TellOfFailure(bool isNews)
    {
        if (isNews) knowsOfFailure = false;
        if (!knowsOfFailure) Tell("Save_Failed", () => knowsOfFailure = true);
    }
}
