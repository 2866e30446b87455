namespace KeepTheLamp;

/// <summary>Signals for messages to the player about the connection with the server. The screens that show them listen here.</summary>
public static class NetworkNotices
{
    public static readonly Signal<string> Failed = new();

    /// <summary>
    /// A request has failed, and the player can try again. Sent with the code of the failure and the function that tries again.
    /// </summary>
    public static readonly Signal<int, Action> RetryOffered = new();

    /// <summary>A request has failed that the player isn't waiting for. Sent with the function that tries again.</summary>
    public static readonly Signal<Action> Postponed = new();

    /// <summary>The server has refused a request. Sent with the number of the reason in <see cref="ErrorCodeConfig"/>.</summary>
    public static readonly Signal<int> Refused = new();

    public static void ShowRefusal(int errorCode) => Refused.Send(errorCode);

    public static void ShowFailure(int code) =>
        Failed.Send(string.Format(QuillBoxFacade.I18N.GetText("NetworkErrorDialog_Code"), code));

    public static void OfferRetry(int code, Action retry) => RetryOffered.Send(code, retry);

    /// <summary>Tries again in a few seconds, while the player goes on.</summary>
    public static void Postpone(Action retry) => Postponed.Send(retry);
}
