using Google.Protobuf;
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The rankings, and the heroes of the players in them.</summary>
internal sealed class Rankings : Topic
{
    /// <summary>The player's last report for the rankings, in the bytes of the message.</summary>
    public byte[] summary = [];
    public int longestLife;

    /// <summary>The player's name in the ranking of the longest lives.</summary>
    public string lifeName = "";

    public string NameInLives => lifeName == "" ? The<Identity>().name : lifeName;

    private PlayerGameData Me => PlayerGameData.Parser.ParseFrom(summary);

    [Answers(GameConst.UploadPlayerDataRequest)]
    private UploadPlayerResponse Note(UploadPlayerDataRequest request)
    {
        summary = request.PlayerData?.ToByteArray() ?? [];
        return new UploadPlayerResponse();
    }

    [Answers(GameConst.SinglePlayerInfoRequest)]
    private SinglePlayerInfoResponse Show(SinglePlayerInfoRequest request) =>
        new() { PlayerData = Rivals.Find(request.PlayerUuid) ?? throw new Refusal(ServerError.UnknownPlayer) };

    [Answers(GameConst.RankListRequest)]
    private RankListResponse Rank(RankListRequest request)
    {
        if (RankConfig.Instance.GetSubRankInfoByID(request.RankID) == null) throw new Refusal(ServerError.NothingToCollect);

        var cities = The<Cities>();
        var mine = Row(Me, request.RankID, cities.round, cities.city);
        var isKnown = The<Identity>().name.Length > 0 && summary.Length > 0;
        var rows = Rivals.All
            .Select(rival => Row(rival, request.RankID, Rivals.RoundOf(rival), Rivals.CityOf(rival)))
            .Concat(isKnown ? [mine] : [])
            .OrderByDescending(row => row.Param)
            .ToList();
        for (var i = 0; i < rows.Count; i++) rows[i].Rank = (uint)(i + 1);
        return new RankListResponse { RankID = request.RankID, RankList = { rows }, MyRank = isKnown ? mine : null };
    }

    [Answers(GameConst.UploadRankRequest)]
    private UploadRankResponse NoteLife(UploadRankRequest request)
    {
        longestLife = Math.Max(longestLife, request.Time);
        lifeName = request.Name == The<Identity>().name ? "" : request.Name;
        return new UploadRankResponse { Uuid = request.Uuid, Name = request.Name };
    }

    [Answers(GameConst.RankRequest)]
    private RankResponse RankLives(RankRequest _)
    {
        var mine = new Rank { Name = NameInLives, Time = longestLife };
        var rows = Rivals.All
            .Select(rival => new Rank { Name = rival.Name, Time = Rivals.LongestLifeOf(rival) })
            .Append(mine)
            .Where(row => row.Time > 0)
            .OrderByDescending(row => row.Time)
            .ToList();
        for (var i = 0; i < rows.Count; i++) rows[i].Index = (uint)(i + 1);
        return new RankResponse { List = { rows }, My = longestLife > 0 ? mine : null };
    }

    private static PlayerRankData Row(PlayerGameData player, int list, int round, int city) => new()
    {
        Uuid = player.Uuid,
        Name = player.Name,
        Round = (uint)round,
        Mapid = (uint)city,
        Param = (uint)(list switch
        {
            RankDataInfo.HealthPage => player.Hp,
            RankDataInfo.EnergyPage => player.Energe,
            RankDataInfo.HungerPage => player.Hunger,
            RankDataInfo.AttackPage => player.BaseATK,
            RankDataInfo.WeaponPage => player.EquipATK,
            RankDataInfo.SpeedPage => player.Speed,
            RankDataInfo.FarthestPage => round,
            _ => 0,
        }),
    };
}
