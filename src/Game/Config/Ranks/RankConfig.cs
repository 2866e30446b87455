namespace KeepTheLamp;

/// <summary>The leaderboards: tabs and their pages. All texts are keys.</summary>
public sealed class RankConfig : TableReader<RankConfig>
{
    public RankListInfo[] RankList = [];
    public SubRankInfo[] SubRank = [];

    public void Initialize(string json) => Read("Rank", json);

    public RankListInfo[] GetRankTypeList() => RankList;

    public SubRankInfo[] GetSubRankByListType(int type) => Array.FindAll(SubRank, page => page.group == type);

    public SubRankInfo? GetSubRankInfoByID(int id) => Array.Find(SubRank, page => page.ID == id);

    public RankListInfo GetRankListInfoByID(int id) => RankList[id - 1];
}

public sealed class RankListInfo
{
    public short ID;
    public string title = "";
}

public sealed class SubRankInfo
{
    public int ID;
    public short group;
    public string pageName = "";
    public string paramTitle = "";

    /// <summary>The unit behind each value; empty for none.</summary>
    public string paramField = "";
}
