namespace KeepTheLamp;

/// <summary>An entry in the list of the longest runs on this machine.</summary>
public sealed class RankVo : IJsonSerializable
{
    public string name = "---";

    /// <summary>The length of the run, in seconds of the game clock.</summary>
    public int time;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref name, missing: "---");
        json.Field("b", ref time);
    }
}
