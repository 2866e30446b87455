namespace KeepTheLamp;

/// <summary>One of the longest survivals on this machine.</summary>
public sealed class RankVo : IJsonSerializable
{
    public string name = "---";

    /// <summary>In seconds of the game clock.</summary>
    public int time;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref name, missing: "---");
        json.Field("b", ref time);
    }
}
