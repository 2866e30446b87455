namespace KeepTheLamp;

/// <summary>An item of which the server knows every single piece.</summary>
public sealed class SpecialItemInfo
{
    public int onlyID;
    public string metaID = "";
    public int count;
    public int reformLv;

    /// <summary>In a report to the server: a <see cref="GainOrLoss"/>.</summary>
    public int addType;
}
