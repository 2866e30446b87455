namespace KeepTheLamp;

/// <summary>The saved state of a garden bed.</summary>
public sealed class GardenVo : IJsonSerializable
{
    public bool isAlreadyFixed;
    public bool isDuringUse;
    public int index;

    /// <summary>When the crop is ripe, in seconds of the game clock.</summary>
    public int finishTime = -1;

    /// <summary>The id of the crop.</summary>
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
