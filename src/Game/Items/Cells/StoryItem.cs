namespace KeepTheLamp;

/// <summary>What items, weapons and clothes of the story mode all have, whichever table they stand in.</summary>
/// <param name="Level">Its quality.</param>
/// <param name="IsChip">Enough of them make a weapon or something to wear.</param>
public readonly record struct StoryItem(string Name, string Icon, int Level, string Description, bool IsChip = false)
{
    /// <summary>Blank for an id that no table knows.</summary>
    public static StoryItem Of(int id, BagItemType type) => type switch
    {
        BagItemType.Item or BagItemType.Chip => Of(ItemConfig.Instance.GetItemInfoById(id)),
        BagItemType.Weapon => Of(WeaponConfig.Instance.GetWeaponInfoById(id)),
        _ => Of(EquipConfig.Instance.GetEquipmentInfoById(id)),
    };

    /// <summary>The first line of its description. The joke stands below it.</summary>
    public string WhatItDoes => Description.Split('\n')[0];

    private static StoryItem Blank => new("", "", 0, "");

    private static StoryItem Of(ItemInfo? row) => row == null ? Blank : new(row.name, row.icon, row.level, row.Description, row.make != 0);

    private static StoryItem Of(WeaponInfo? row) => row == null ? Blank : new(row.name, row.icon, row.level, row.dec);

    private static StoryItem Of(EquipmentInfo? row) => row == null ? Blank : new(row.name, row.icon, row.level, row.dec);
}
