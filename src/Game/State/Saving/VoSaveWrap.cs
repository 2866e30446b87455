namespace KeepTheLamp;

/// <summary>What a save file holds: whose game it is, and the game.</summary>
public sealed class VoSaveWrap(string player, Action<JsonFields> game) : IJsonSerializable
{
    public const int VERSION = 1;

    public void Fields(JsonFields json)
    {
        var (version, playerID) = (VERSION, player);
        json.Field("version", ref version);
        json.Field("playerID", ref playerID);
        if (playerID != player) throw new FormatException("The saved game belongs to another account");

        json.Record("json", game);
    }
}
