namespace KeepTheLamp;

/// <summary>What a save file holds: whose game it is, the game, and the books of a server on this machine.</summary>
public sealed class VoSaveWrap(string player, Action<JsonFields> game, IBooks? books = null) : IJsonSerializable
{
    public const int VERSION = 1;

    /// <summary>After reading: the game is there, but what the server knew about it is not.</summary>
    public bool LacksBooks { get; private set; }

    public void Fields(JsonFields json)
    {
        var (version, playerID) = (VERSION, player);
        json.Field("version", ref version);
        json.Field("playerID", ref playerID);
        if (playerID != player) throw new FormatException("The saved game belongs to another account");

        json.Record("json", game);
        if (books == null) return;

        var text = json.IsReading ? "" : books.Write();
        json.Field("books", ref text);
        if (json.IsReading) LacksBooks = !books.Read(text);
    }
}
