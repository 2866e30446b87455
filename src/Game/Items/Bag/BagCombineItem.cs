namespace KeepTheLamp;

/// <summary>So many of one thing of the story mode, as in a reward.</summary>
public sealed record BagCombineItem(int id, BagItemType itemType, int count);
