using System.Globalization;

namespace KeepTheLamp;

/// <summary>Tells the player what the line to the server has to report.</summary>
public sealed class ServerNotices : Component
{
    protected override void OnCreate()
    {
        Listen(NetworkNotices.Failed, ShowFailure);
        Listen(NetworkNotices.RetryOffered, OfferRetry);
        Listen(NetworkNotices.Refused, ShowRefusal);
    }

    private static void ShowFailure(string text) => TipsMgr.Instance.OpenTips(text);

    private static void ShowRefusal(int code) => Tools.Instance.ShowErrorCode(code);

    private static void OfferRetry(int code, Action retry) => QBDialogManger.Instance.Open<NetworkErrorDialog>(
        dialog => dialog.OnShow(string.Format(CultureInfo.InvariantCulture, QuillBoxFacade.I18N.GetText("Error_07"), code), retry));
}
