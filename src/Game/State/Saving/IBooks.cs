namespace KeepTheLamp;

/// <summary>
/// What a server on this machine remembers. It lies in the save file beside the game, so that neither is ever ahead of the other.
/// </summary>
public interface IBooks
{
    /// <param name="text">Empty where the save file holds none.</param>
    /// <returns>False where the server has to begin with empty books.</returns>
    /// <exception cref="FormatException">The text isn't what <see cref="Write"/> makes.</exception>
    bool Read(string text);

    /// <summary>Called only while no answer is on its way.</summary>
    string Write();
}
