namespace KeepTheLamp;

/// <summary>The kinds of things of the story mode. Each has a table of its own, except for chips, which are in that of the items.</summary>
public enum BagItemType { Item = 1, Weapon = 2, Equip = 3, Chip = 4 }
