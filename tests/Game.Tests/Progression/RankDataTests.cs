namespace KeepTheLamp.Tests.Progression;

public sealed class RankDataTests : LoggedInTest
{
    private static int Page => RankConfig.Instance.SubRank[0].ID;

    [Test]
    public void A_player_is_on_the_list_once_he_has_a_name()
    {
        game.NewRun();
        Assert.That(AskForOwnLine().rank, Is.Zero);

        game.Named("Moth").WaitForServer();
        var mine = AskForOwnLine();
        var lines = RankDataMgr.Instance.GetRankDataByType(Page)!.rankDataInfo;
        Assert.That(lines.Select(line => line.rank), Is.Ordered.And.Unique);
        Assert.That(lines.Single(line => line.rank == mine.rank).name, Is.EqualTo("Moth"));
    }

    [TestCase(50, 106, ExpectedResult = 52)]
    [TestCase(10, 110, ExpectedResult = 11)]
    public int The_base_attack_is_rounded_as_servers_do(int attack, int percent) => RankDataMgr.PercentOf(attack, percent);

    private RankDataInfo AskForOwnLine()
    {
        RankDataInfo? mine = null;
        DelegateMgr.Instance.updateRankList.Add(page => mine = RankDataMgr.Instance.GetMyRankDataByType(page));
        ServerDataMgr.Instance.OnRankListRequest(Page);
        game.WaitUntil(() => mine != null);
        return mine!;
    }
}
