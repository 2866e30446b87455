using System.Globalization;

namespace KeepTheLamp;

/// <summary>Tells the player what the line to the server has to report.</summary>
public sealed class ServerNotices : Component
{
    private Action? retries;
    private string failure = "";

    protected override void OnCreate()
    {
        Listen(NetworkNotices.Failed, ShowFailure);
        Listen(NetworkNotices.RetryOffered, OfferRetry);
        Listen(NetworkNotices.Refused, ShowRefusal);
    }

    /// <summary>A change of scene takes the dialog away, but what waits for an answer still waits.</summary>
    protected override void OnFrame()
    {
        if (retries == null || QBDialogManger.Instance.CheckDialogIsOpen(nameof(NetworkErrorDialog))) return;

        // Else the key for the button would go to the field below.
        Pointers.Select(null);
        QBDialogManger.Instance.Open<NetworkErrorDialog>(dialog => dialog.OnShow(failure, TryAgain));
    }

    private static void ShowFailure(string text) => TipsMgr.Instance.OpenTips(text);

    private static void ShowRefusal(int code) => Tools.Instance.ShowErrorCode(code);

    /// <summary>Several requests may fail before the player answers. He is asked once, and all of them are sent again.</summary>
    private void OfferRetry(int code, Action retry)
    {
        failure = string.Format(CultureInfo.InvariantCulture, QuillBoxFacade.I18N.GetText("Error_07"), code);
        retries += retry;
    }

    private void TryAgain()
    {
        var due = retries;
        retries = null;
        due?.Invoke();
    }
}
