namespace KeepTheLamp;

/// <summary>The name, icon, quality and description of any thing of the story mode, from whichever table it comes.</summary>
/// <param name="Level">Its quality.</param>
/// <param name="IsChip">Whether it is a chip, from which weapons and clothes are made.</param>
public readonly record struct StoryItem(string Name, string Icon, int Level, string Description, bool IsChip = false)
{
    /// <summary>Finds a thing. For an unknown id all is empty.</summary>
    public static StoryItem Of(int id, BagItemType type) => type switch
    {
        BagItemType.Item or BagItemType.Chip => Of(ItemConfig.Instance.GetItemInfoById(id)),
        BagItemType.Weapon => Of(WeaponConfig.Instance.GetWeaponInfoById(id)),
        _ => Of(EquipConfig.Instance.GetEquipmentInfoById(id)),
    };

    /// <summary>The first line of the description, which says what the thing does.</summary>
    public string WhatItDoes => Description.Split('\n')[0];

    private static StoryItem Blank => new("", "", 0, "");

    private static StoryItem Of(ItemInfo? row) => row == null ? Blank : new(row.name, row.icon, row.level, row.Description, row.make != 0);

    private static StoryItem Of(WeaponInfo? row) => row == null ? Blank : new(row.name, row.icon, row.level, row.dec);

    private static StoryItem Of(EquipmentInfo? row) => row == null ? Blank : new(row.name, row.icon, row.level, row.dec);
}
