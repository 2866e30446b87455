using System.Globalization;

namespace KeepTheLamp;

/// <summary>Tells the player about refusals of the server and lost connections, and has failed requests sent again.</summary>
public sealed class ServerNotices : Component
{
    private const float SecondsToWait = 5;

    private Action? retries;
    private string failure = "";
    private Action? postponed;
    private double postponedUntil;

    protected override void OnCreate()
    {
        Listen(NetworkNotices.Failed, ShowFailure);
        Listen(NetworkNotices.RetryOffered, OfferRetry);
        Listen(NetworkNotices.Postponed, Postpone);
        Listen(NetworkNotices.Refused, ShowRefusal);
    }

    protected override void OnFrame()
    {
        if (Time.RealNow > postponedUntil) SendAgain(ref postponed);
        AskPlayer();
    }

    /// <summary>
    /// Opens the question again if a change of scene has removed it or a screen has opened over it, since the request still waits for an
    /// answer.
    /// </summary>
    private void AskPlayer()
    {
        if (retries == null || IsQuestionInFront()) return;

        // Else a text field below would take the key for the button.
        Pointers.Select(null);
        QBDialogManger.Instance.Open<NetworkErrorDialog>(dialog => dialog.OnShow(failure, () => SendAgain(ref retries)));
    }

    private static bool IsQuestionInFront()
    {
        var front = UIMgr.Instance.UIRoot.Children.LastOrDefault(window => window.IsActiveSelf);
        return front != null && front.GetComponentBelow<NetworkErrorDialog>() != null;
    }

    private static void ShowFailure(string text) => TipsMgr.Instance.OpenTips(text);

    private static void ShowRefusal(int code) => Tools.Instance.ShowErrorCode(code);

    /// <summary>Asks whether to try again. If several requests fail, the player is asked once, and all of them are sent again.</summary>
    private void OfferRetry(int code, Action retry)
    {
        failure = string.Format(CultureInfo.InvariantCulture, QuillBoxFacade.I18N.GetText("Error_07"), code);
        retries += retry;
    }

    private void Postpone(Action retry)
    {
        postponed += retry;
        postponedUntil = Time.RealNow + SecondsToWait;
    }

    private static void SendAgain(ref Action? requests)
    {
        var due = requests;
        requests = null;
        due?.Invoke();
    }
}
