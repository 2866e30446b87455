namespace KeepTheLamp.Bench.Story;

/// <summary>One fight for a place that had not been won yet, and how the hero stood before it.</summary>
internal sealed record Attempt(CheckPointInfo Place, int Day, int Level, int Power, bool IsWon);
