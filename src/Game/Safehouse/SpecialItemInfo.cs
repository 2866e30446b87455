namespace KeepTheLamp;

/// <summary>Pieces of a special item, such as the power suit: the server gives each a number.</summary>
public sealed class SpecialItemInfo
{
    public int onlyID;
    public string metaID = "";
    public int count;
    public int reformLv;

    /// <summary>In a report to the server: whether it was gained or lost, as a <see cref="GainOrLoss"/>.</summary>
    public int addType;
}
