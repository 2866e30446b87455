namespace KeepTheLamp;

/// <summary>Shows messages about games that couldn't be saved or read.</summary>
public sealed class SaveNotices
{
    private bool knowsOfFailure;

    /// <summary>Shows a message, but not before the login is over, which sets the language that the player has chosen.</summary>
    public static void Tell(string textKey, Action? answered = null) => new QuietMoment(() =>
    {
        var texts = QuillBoxFacade.I18N;
        QBDialogManger.Instance.Open<CommonMsgOneBtnDialog>(
            dialog => dialog.OnShow(texts.GetText(textKey), texts.GetText("Button_OK"), answered));
    }).Await();

    /// <summary>
    /// Tells the player that saving failed, again and again until it is answered: a change of scene can close the message unread.
    /// </summary>
    public void TellOfFailure(bool isNews)
    {
        if (isNews) knowsOfFailure = false;
        if (!knowsOfFailure) Tell("Save_Failed", () => knowsOfFailure = true);
    }
}
