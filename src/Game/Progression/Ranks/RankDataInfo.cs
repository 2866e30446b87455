namespace KeepTheLamp;

/// <summary>One player's line on a list.</summary>
/// <param name="rank">His place; 0 where he has none.</param>
/// <param name="param">The value that the list is about.</param>
public sealed record RankDataInfo(string uuid, uint rank, string name, short round, int param, int mapID);
