namespace KeepTheLamp;

/// <summary>
/// What a server on this machine remembers of the player. It lies in the save file beside the game, so that both are of the same moment.
/// </summary>
public interface IBooks
{
    /// <param name="text">What <see cref="Write"/> returned; empty if the save file holds no books.</param>
    /// <returns>False if the server has to begin with empty books.</returns>
    /// <exception cref="FormatException">The text isn't what <see cref="Write"/> makes.</exception>
    bool Read(string text);

    /// <summary>Called only while no answer is on its way.</summary>
    string Write();
}
