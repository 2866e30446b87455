using Google.Protobuf;
using KeepTheLamp.Tests.State;
using Pb;

namespace KeepTheLamp.Tests.Net;

public sealed class NetworkServerVerifyTests : WithGame
{
    private MadeUpServer server;
    private int finished;

    [SetUp]
    public void Connect()
    {
        Web.ConnectTo(server = new MadeUpServer());
        finished = 0;
    }

    /// <summary>Only the server on this machine refuses by a status. For others its numbers have no fixed meaning.</summary>
    [TestCase(0u, ExpectedResult = 1)]
    [TestCase(1u, ExpectedResult = 1)]
    [TestCase(uint.MaxValue, ExpectedResult = 1)]
    [TestCase(null, ExpectedResult = 0, TestName = "Not enough diamonds")]
    public int The_hero_gets_up(uint? status)
    {
        var refusals = new List<int>();
        NetworkNotices.Refused.Add(refusals.Add);
        NetworkServerVerify.instance.OnReborn(100, Finish);
        Answer(GameConst.GameReviveRequest, new GameReviveResponse { Status = status ?? RefusedStatus.For(ServerError.NotEnoughDiamonds) });
        NetworkNotices.Refused.Remove(refusals.Add);

        Assert.That(refusals, Is.EqualTo(status == null ? [(int)ServerError.NotEnoughDiamonds] : Array.Empty<int>()));
        return finished;
    }

    [Test]
    public void With_a_server_that_writes_1_everywhere_a_run_begins_and_coins_buy_biscuits()
    {
        Web.ConnectTo(game.Server);
        game.Owning(coins: 60);
        Web.ConnectTo(new ServerThatSaysOne(game.Server));

        Game.CreateNewGameData(Finish);
        game.WaitForServer();
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_BUJI, ShopIds.Biscuits);
        game.WaitForServer();

        Assert.That((finished, Current.Account.coins, Player.GetOwnItemNumByMetaId(Goods.Biscuits)), Is.EqualTo((1, 20, 8)));
    }

    [Test]
    public void A_run_that_is_over_is_over()
    {
        NetworkServerVerify.instance.OnGameFinish(finishTime: 90, boxNum: 1, coinsNum: 30, Finish);
        Answer(GameConst.GameEndRequest, new GameEndResponse { Status = RefusedStatus.For(ServerError.NotOwned) });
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

    private sealed class ServerThatSaysOne(HttpMessageHandler server) : DelegatingHandler(server)
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            var answer = await base.SendAsync(request, cancel);
            var frame = GameResponseFrame.Parse(await answer.Content.ReadAsByteArrayAsync(cancel));
            if (frame.CommandId is GameConst.GameBeginRequest or GameConst.GameConsumeRequest)
                answer.Content = new ByteArrayContent((frame with { Message = new GameBeginResponse { Status = 1 }.ToByteArray() }).ToBytes());
            return answer;
        }
    }

    private void Answer(short command, IMessage message)
    {
        server.Answer(new GameResponseFrame(0, command, message.ToByteArray()).ToBytes());
        World.Step(0);
    }
}
