namespace KeepTheLamp.LocalServer;

/// <summary>Thrown by a topic that refuses a request. The player reads the reason.</summary>
internal sealed class Refusal(ServerError reason) : Exception($"Refused: {reason}")
{
    public ServerError Reason => reason;

    /// <summary>
    /// Whether the fault lies in the connection or login, and not in what was asked for. Such an error is sent in the frame around the
    /// answer.
    /// </summary>
    public bool ConcernsTheLink => reason is ServerError.BadRequest or ServerError.LoginAgain;
}
