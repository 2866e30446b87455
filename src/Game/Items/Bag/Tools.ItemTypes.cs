namespace KeepTheLamp;

public sealed partial class Tools
{
    /// <summary>In the order in which the server numbers them.</summary>
    private static readonly BagItemType[] serverItemTypes = [BagItemType.Chip, BagItemType.Weapon, BagItemType.Equip, BagItemType.Item];

    public int GetServerItemType(BagItemType bagItemType) => Math.Max(0, Array.IndexOf(serverItemTypes, bagItemType));

    public BagItemType GetBagItemType(int serverType) =>
        (uint)serverType < serverItemTypes.Length ? serverItemTypes[serverType] : BagItemType.Chip;
}
