namespace KeepTheLamp;

/// <summary>The content of a save file: the player's id, the game, and the books of a server on this machine.</summary>
public sealed class VoSaveWrap(string player, Action<JsonFields> game, IBooks? books = null) : IJsonSerializable
{
    /// <summary>
    /// The number of the format, not of the program. Raise it whenever a release saves something that the one before doesn't know:
    /// an older game would leave it out of its next save.
    /// </summary>
    public const int VERSION = 2;

    /// <summary>Whether a file that was read holds the game, but not what the server knew about it.</summary>
    public bool LacksBooks { get; private set; }

    public void Fields(JsonFields json)
    {
        var (format, playerID) = (VERSION, player);
        json.Field("version", ref format);
        if (format > VERSION) throw new NewerFormat();

        json.Field("playerID", ref playerID);
        if (playerID != player) throw new FormatException("The saved game belongs to another account");

        json.Record("json", game);
        if (books == null) return;

        var text = json.IsReading ? "" : books.Write();
        json.Field("books", ref text);
        if (json.IsReading) LacksBooks = !books.Read(text);
    }

    /// <summary>Thrown for a file that a newer version of the game has saved. It isn't damaged, so it must stay where it is.</summary>
    public sealed class NewerFormat() : Exception("The saved game comes from a newer version");
}
