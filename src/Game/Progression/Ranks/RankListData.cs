namespace KeepTheLamp;

/// <summary>A list as the server sent it, the best player first.</summary>
public sealed record RankListData(int RankType, RankDataInfo[] rankDataInfo);
