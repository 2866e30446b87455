namespace KeepTheLamp;

/// <summary>
/// Marks a column of a table that the game doesn't read, so that changing it has no effect. Constants of that kind are in the folder
/// Unused.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnreadAttribute : Attribute;
