namespace KeepTheLamp;

/// <summary>What is inside a parcel.</summary>
public sealed class MetaGiftItem
{
    /// <summary>A normal one gives everything, an optional one a choice.</summary>
    public enum GIFT_TYPE { NORMAL = 0, OPTIONAL = 1 }

    public string ID = "";
    public GIFT_TYPE type;
    public MetaCombineInfo[] gainItemList = [];

    public bool IsOptional => type == GIFT_TYPE.OPTIONAL;
}
