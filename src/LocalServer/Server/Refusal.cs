namespace KeepTheLamp.LocalServer;

/// <summary>Thrown by a topic that doesn't do what it was asked for; the player reads why.</summary>
internal sealed class Refusal(ServerError reason) : Exception($"Refused: {reason}")
{
    public ServerError Reason => reason;

    /// <summary>Nothing is wrong with the wish, but with who sent it or how: that is told in the frame.</summary>
    public bool ConcernsTheLink => reason is ServerError.BadRequest or ServerError.LoginAgain;
}
