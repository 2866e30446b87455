namespace KeepTheLamp;

// The server's numbers for the types of items.
public sealed partial class Tools
{
    /// <summary>The kinds of things in the order of the server's numbers.</summary>
    private static readonly BagItemType[] serverItemTypes = [BagItemType.Chip, BagItemType.Weapon, BagItemType.Equip, BagItemType.Item];

    public int GetServerItemType(BagItemType bagItemType) => Math.Max(0, Array.IndexOf(serverItemTypes, bagItemType));

    public BagItemType GetBagItemType(int serverType) =>
        (uint)serverType < serverItemTypes.Length ? serverItemTypes[serverType] : BagItemType.Chip;
}
