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
    /// The player is asked to try again, and the same request is sent once more, also when the server has answered with an error. For
    /// requests without which the game can't go on.
    /// </summary>
    AskPlayer,

    /// <summary>
    /// The same, but not after an error of the server. For what the player has earned: such a server may answer so each time, and the player
    /// has to get on.
    /// </summary>
    AskUntilAnswered,

    /// <summary>
    /// The game tries again every few seconds, and the player goes on. For what it sends by itself. An order isn't sent again here either:
    /// the game only asks whether it was done.
    /// </summary>
    TryQuietly,
}
