namespace KeepTheLamp;

/// <summary>How often something was bought in this run: some things get dearer each time.</summary>
public sealed class BuyShopItemTimeVo : IJsonSerializable
{
    public string shopMetaID = "";
    public int num;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref shopMetaID);
        json.Field("b", ref num);
    }
}
