namespace KeepTheLamp;

// The game keeps this in the run, so that it is saved.
public static partial class GameVariable
{
    /// <summary>Whether the hero has just come to a new city, and hasn't been greeted there yet.</summary>
    public static bool JustEnterNewRound
    {
        get => Current.Run.isWelcomeDue;
        set => Current.Run.isWelcomeDue = value;
    }
}
