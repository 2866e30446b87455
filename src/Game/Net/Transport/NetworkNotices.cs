namespace KeepTheLamp;

/// <summary>What the player is told about the line to the server. The screens that tell it subscribe here.</summary>
public static class NetworkNotices
{
    public static readonly Signal<string> Failed = new();

    /// <summary>With the code of the failure, and what trying again does.</summary>
    public static readonly Signal<int, Action> RetryOffered = new();

    /// <summary>The server said no, for the reason of this row of <see cref="ErrorCodeConfig"/>.</summary>
    public static readonly Signal<int> Refused = new();

    public static void ShowRefusal(int errorCode) => Refused.Send(errorCode);

    public static void ShowFailure(int code) =>
        Failed.Send(string.Format(QuillBoxFacade.I18N.GetText("NetworkErrorDialog_Code"), code));

    public static void OfferRetry(int code, Action retry) => RetryOffered.Send(code, retry);
}
