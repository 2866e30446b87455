namespace KeepTheLamp;

/// <summary>What happens when the answer to a request is lost.</summary>
public enum IfLost
{
    /// <summary>
    /// The player reads it. If it was an order, the server is asked first whether it was done. It isn't sent again: the player may no longer
    /// want it.
    /// </summary>
    TellPlayer,

    /// <summary>
    /// The player is asked to try again, and the same request is sent once more. For requests without which the game can't go on.
    /// </summary>
    AskPlayer,

    /// <summary>
    /// The same, until the server answers anything at all. For what the player has earned: a server that answers with an error may do so each
    /// time, and the player has to get on.
    /// </summary>
    AskUntilAnswered,

    /// <summary>The game tries again every few seconds, and the player goes on. For what it sends by itself.</summary>
    TryQuietly,
}
