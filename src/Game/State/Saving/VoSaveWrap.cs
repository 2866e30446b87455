namespace KeepTheLamp;

/// <summary>What a save file holds.</summary>
public sealed class VoSaveWrap
{
    public const int VERSION = 1;

    public int version = VERSION;
    public string json = "";

    /// <summary>The account that the game belongs to.</summary>
    public string playerID = "";
}
