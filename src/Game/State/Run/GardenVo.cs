namespace KeepTheLamp;

/// <summary>One garden bed.</summary>
public sealed class GardenVo : IJsonSerializable
{
    public bool isAlreadyFixed;
    public bool isDuringUse;
    public int index;

    /// <summary>The second of the game clock at which it is ripe.</summary>
    public int finishTime = -1;

    /// <summary>What grows there.</summary>
    public string fruitMetaID = "";

    public MetaItem? Crop => isDuringUse ? MetaItemConfig.instance.GetMetaItemByID(fruitMetaID) : null;

    public int SecondsLeft => Math.Max(0, finishTime - Current.Run.date.secondFromStart);

    /// <summary>From 0, just sown, to 1, ripe.</summary>
    public float Growth => Crop is { timeCost: > 0 } crop ? Math.Max(0, 1 - (float)SecondsLeft / crop.timeCost) : 1;

    public static GardenVo GetNewOne(int index) => new() { index = index };

    public bool IsAlreadyFinish() => Current.Run.date.secondFromStart >= finishTime;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref isAlreadyFixed);
        json.Field("b", ref isDuringUse);
        json.Field("c", ref index);
        json.Field("d", ref finishTime, missing: -1);
        json.Field("e", ref fruitMetaID);
    }
}
