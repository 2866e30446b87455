namespace KeepTheLamp;

/// <summary>One thing that a parcel can hold.</summary>
/// <param name="prob">In percent.</param>
public readonly record struct ProbShowItem(int id, float prob, BagItemType itemType, int count);
