using System.Globalization;

namespace KeepTheLamp;

/// <summary>Tells the player what the line to the server and the saved game have to report.</summary>
public sealed class ServerNotices : Component
{
    protected override void OnCreate()
    {
        NetworkNotices.Failed += ShowFailure;
        NetworkNotices.RetryOffered += OfferRetry;
        NetworkNotices.Refused += Tools.Instance.ShowErrorCode;
        VoManger.Noticed += ShowSaveNotice;
    }

    protected override void OnDestroy()
    {
        NetworkNotices.Failed -= ShowFailure;
        NetworkNotices.RetryOffered -= OfferRetry;
        NetworkNotices.Refused -= Tools.Instance.ShowErrorCode;
        VoManger.Noticed -= ShowSaveNotice;
    }

    private static void ShowFailure(string text) => TipsMgr.Instance.OpenTips(text);

    private static void OfferRetry(int code, Action retry) => QBDialogManger.Instance.PopDialog(
        "NetworkErrorDialog", string.Format(CultureInfo.InvariantCulture, QuillBoxFacade.I18N.GetText("Error_07"), code), retry);

    private static void ShowSaveNotice(string key)
    {
        var text = QuillBoxFacade.I18N.GetText(key);
        QBDialogManger.Instance.PopDialog<string, string, Action?>("CommonMsgOneBtnDialog", text, QuillBoxFacade.I18N.GetText("Button_OK"), null);
    }
}
