namespace KeepTheLamp;

/// <summary>A skill of the player, with its level.</summary>
public sealed class SkillVo : IJsonSerializable
{
    public string ID = "";
    public int level;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref ID);
        json.Field("b", ref level);
    }
}
