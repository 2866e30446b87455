namespace KeepTheLamp;

/// <summary>Something good or bad that stays with the player for a while.</summary>
public sealed class BuffVo : IJsonSerializable
{
    public string buffID = "";

    /// <summary>The second of the game clock at which it ends.</summary>
    public int finishTime = -1;

    /// <summary>In seconds of the game clock. Without one it stays until somebody takes it away.</summary>
    public int durationTime = -1;

    public bool IsOver(int now) => durationTime > 0 && finishTime <= now;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref buffID);
        json.Field("b", ref finishTime, missing: -1);
        json.Field("c", ref durationTime, missing: -1);
    }
}
