namespace KeepTheLamp;

/// <summary>The contents of a gift parcel.</summary>
public sealed class MetaGiftItem
{
    /// <summary>A normal parcel gives all its contents; from an optional one the player chooses.</summary>
    public enum GIFT_TYPE { NORMAL = 0, OPTIONAL = 1 }

    public string ID = "";
    public GIFT_TYPE type;
    public MetaCombineInfo[] gainItemList = [];

    public bool IsOptional => type == GIFT_TYPE.OPTIONAL;
}
