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

    [Test]
    public void Whoever_learns_to_hit_harder_rises_at_once()
    {
        game.NewRun().Named().WaitForServer();
        var before = AskForOwnLine(RankDataInfo.AttackPage).param;
        PlayerVoHanlder.ChangePlayerPropertyByEffect(ITEM_EFFECT_TYPE.ADD_ATTACK, 5);

        Assert.That(AskForOwnLine(RankDataInfo.AttackPage).param, Is.EqualTo(before + 5));
    }

    [TestCase(50, 106, ExpectedResult = 52)]
    [TestCase(10, 110, ExpectedResult = 11)]
    public int The_base_attack_is_rounded_as_servers_do(int attack, int percent) => RankDataMgr.PercentOf(attack, percent);

    private RankDataInfo AskForOwnLine(int? page = null)
    {
        RankDataInfo? mine = null;
        DelegateMgr.Instance.updateRankList.Add(told => mine = RankDataMgr.Instance.GetMyRankDataByType(told));
        ServerDataMgr.Instance.OnRankListRequest(page ?? Page);
        game.WaitUntil(() => mine != null);
        return mine!;
    }
}
