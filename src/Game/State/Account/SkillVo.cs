namespace KeepTheLamp;

/// <summary>Something that the survivor is good at.</summary>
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
