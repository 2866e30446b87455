using Google.Protobuf;
using KeepTheLamp.Tests.State;
using Pb;

namespace KeepTheLamp.Tests.Net;

public sealed class NetworkServerVerifyTests : WithGame
{
    private const uint No = 15;

    private MadeUpServer server;
    private int finished;

    [SetUp]
    public void Connect()
    {
        Web.ConnectTo(server = new MadeUpServer());
        finished = 0;
    }

    [Test]
    public void What_the_server_refuses_doesnt_happen()
    {
        var refusals = new List<int>();
        NetworkNotices.Refused.Add(refusals.Add);
        NetworkServerVerify.instance.OnReborn(100, Finish);
        Answer(GameConst.GameReviveRequest, new GameReviveResponse { Status = No });
        Assert.That((finished, refusals.Single()), Is.EqualTo((0, (int)No)));

        NetworkServerVerify.instance.OnReborn(100, Finish);
        Answer(GameConst.GameReviveRequest, new GameReviveResponse());
        Assert.That(finished, Is.EqualTo(1));
        NetworkNotices.Refused.Remove(refusals.Add);
    }

    [Test]
    public void A_run_that_is_over_is_over()
    {
        NetworkServerVerify.instance.OnGameFinish(finishTime: 90, boxNum: 1, coinsNum: 30, Finish);
        Answer(GameConst.GameEndRequest, new GameEndResponse { Status = No });
        Assert.That(finished, Is.EqualTo(1));
    }

    [Test]
    public void The_price_depends_on_how_often_something_was_bought()
    {
        Run.buyShopItemTimeVoList.Add(new BuyShopItemTimeVo { shopMetaID = ShopIds.Biscuits, num = 3 });
        NetworkServerVerify.instance.OnBuyShopItemWithDiamon(ShopIds.Biscuits, Finish);

        var request = GameConsumeRequest.Parser.ParseFrom(GameRequestFrame.Parse(server.Received.Single()).Message);
        Assert.That((request.ShopType, request.BuyCount), Is.EqualTo((1u, 3u)));
    }

    [TestCase(EDifficulty.easy, ExpectedResult = 0)]
    [TestCase(EDifficulty.hard, ExpectedResult = 1)]
    public int Only_hard_runs_are_compared(EDifficulty difficulty)
    {
        MetaDifficultyConfig.instance.CurSelectDiff = difficulty;
        NetworkGameLeaderBoardLogic.SendFinishTimeToLeaderboard(Run.date);
        return server.Received.Count;
    }

    private void Finish() => finished++;

    private void Answer(short command, IMessage message)
    {
        server.Answer(new GameResponseFrame(0, command, message.ToByteArray()).ToBytes());
        World.Step(0);
    }
}
