namespace KeepTheLamp;

/// <summary>
/// Stands before a column of a table that the game doesn't read: what is written there changes nothing. Constants of that kind
/// are in the folder Unused.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnreadAttribute : Attribute;
