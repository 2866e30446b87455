namespace KeepTheLamp;

/// <summary>How often an advert button has been used.</summary>
public sealed class AdButtonCounterVo : IJsonSerializable
{
    public int ID;

    /// <summary>When the count began, in seconds since 1970.</summary>
    public long day;

    public int count;

    public void Fields(JsonFields json)
    {
        json.Field("key_button_id", ref ID);
        json.Field("key_date", ref day);
        json.Field("key_count", ref count);
    }
}
