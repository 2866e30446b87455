namespace KeepTheLamp;

/// <summary>A special item, of which each piece has a number on the server.</summary>
public sealed class SpecialItemInfo
{
    public int onlyID;
    public string metaID = "";
    public int count;
    public int reformLv;

    /// <summary>In a report to the server: whether it was gained or lost, as a <see cref="GainOrLoss"/>.</summary>
    public int addType;
}
