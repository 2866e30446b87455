namespace KeepTheLamp;

/// <summary>A tile that a search has come upon.</summary>
/// <param name="parent">From where it was first seen; none for the start.</param>
public sealed record QBPathFindNode(int x, int y, QBPathFindNode? parent = null);
