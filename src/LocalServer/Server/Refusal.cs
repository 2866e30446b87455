namespace KeepTheLamp.LocalServer;

/// <summary>Why the server says no. The numbers are rows of the table "Errorcode", which holds the sentences.</summary>
internal enum Reason
{
    NotUnderstood = 2,
    LoginNeeded = 3,
    Maintenance = 4,
    NotOwned = 5,
    OutOfReach = 20,
    CityNotLit = 40,
    CityAlreadyLit = 41,
}

/// <summary>Thrown by a topic that doesn't do what it was asked for; the player reads why.</summary>
internal sealed class Refusal(Reason reason) : Exception($"Refused: {reason}")
{
    public Reason Reason => reason;

    /// <summary>Nothing is wrong with the wish, but with who sent it or how: that is told in the frame.</summary>
    public bool ConcernsTheLink => reason is Reason.NotUnderstood or Reason.LoginNeeded;
}
