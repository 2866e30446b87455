namespace KeepTheLamp;

/// <summary>A tile that a path search has reached.</summary>
/// <param name="parent">The tile before it on the path; null for the start.</param>
public sealed record QBPathFindNode(int x, int y, QBPathFindNode? parent = null);
