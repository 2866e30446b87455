namespace KeepTheLamp;

/// <summary>A condition of the hero, good or bad, that usually lasts for some time.</summary>
public sealed class BuffVo : IJsonSerializable
{
    public string buffID = "";

    /// <summary>When it ends, in seconds of the game clock.</summary>
    public int finishTime = -1;

    /// <summary>How long it lasts, in seconds of the game clock; -1 if it stays until the game removes it.</summary>
    public int durationTime = -1;

    public bool IsOver(int now) => durationTime > 0 && finishTime <= now;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref buffID);
        json.Field("b", ref finishTime, missing: -1);
        json.Field("c", ref durationTime, missing: -1);
    }
}
