namespace KeepTheLamp;

/// <summary>An item of which the server knows every single piece.</summary>
public sealed class SpecialItemInfo
{
    public int onlyID;
    public string metaID = "";
    public int count;
    public int reformLv;

    /// <summary>In a report to the server: 1 gained, 2 used up.</summary>
    public int addType;
}
