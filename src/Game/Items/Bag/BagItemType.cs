namespace KeepTheLamp;

/// <summary>The table in which an id of the story mode stands. Chips share theirs with the items.</summary>
public enum BagItemType { Item = 1, Weapon = 2, Equip = 3, Chip = 4 }
