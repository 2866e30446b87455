using Google.Protobuf;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;
using Pb;

namespace KeepTheLamp.Tests.Net;

public sealed class LoginTests : PlayedTest
{
    [SetUp]
    public void Open()
    {
        TestTables.SpeakEnglish();
        Connection.Open();
    }

    [Test]
    public void A_restart_keeps_the_account_and_its_money()
    {
        LogIn();
        var account = Current.Account;
        Assert.That(account.isNotBrandNew, Is.False);

        account.isNotBrandNew = true;
        (account.coins, account.diamond) = (300, 70);
        account.TryToAddUnlockItem(ShopIds.SixApologiesBlueprint);
        account.TryToAddUnlockItemById(Goods.StationeryCupboard);
        account.TryToUnlockCharactor(GlobalConfig.CHARACTER_COACH);
        account.AddItemNum(2, Goods.Grenade);
        VoManger.instance.Save();

        Restart();
        LogIn();

        account = Current.Account;
        Assert.Multiple(() =>
        {
            Assert.That(account.isNotBrandNew, Is.True);
            Assert.That((account.coins, account.diamond), Is.EqualTo((300, 70)));
            Assert.That(account.unlockItemArray,
                Is.EquivalentTo(new[] { Goods.SixApologies, Goods.StationeryCupboard }), "bought, and given");
            Assert.That(account.characterUnlockVo.HasSwitch(GlobalConfig.CHARACTER_COACH), Is.True);
            Assert.That(account.GetItemVoNum(Goods.Grenade), Is.EqualTo(2));
        });
    }

    [Test]
    public void Closing_the_window_in_any_frame_of_the_start_loses_nothing()
    {
        LogIn();
        (Current.Account.coins, Current.Account.diamond) = (300, 70);
        VoManger.instance.Save();
        for (var frames = 1; !LoadingInfoFacade.instance.IsFinished; frames++)
        {
            Assert.That(frames, Is.LessThan(100), "The title never came");
            App.Quit();
            Restart();
            Scenes.Load(GlobalConfig.SCENE_START);
            for (var frame = 0; frame < frames; frame++) game.Step();
        }
        Assert.That((Current.Account.coins, Current.Account.diamond), Is.EqualTo((300, 70)));
    }

    [Test]
    public void Logging_out_loses_nothing()
    {
        LogIn();
        Current.Account.coins = 300;

        GameSDK.Instance.Logout();
        game.Step();
        LogIn();

        Assert.That(Current.Account.coins, Is.EqualTo(300));
    }

    [Test]
    public void Money_that_is_on_its_way_during_a_save_is_not_lost()
    {
        LogIn();
        var server = ServerDataMgr.Instance;
        var money = DefendConfig.Instance.GetDFCheckPointInfo(1)!.money;

        server.OnDefendWinRequest(1);
        server.OnMoneyChangeRequest(ServerDataMgr.ForADefenceNight, 1, money.Select(row => row.AsGain()));
        VoManger.instance.Save();
        game.Step(seconds: 0.1f);
        server.OnRpgGetDiamondRequest();
        game.Step(seconds: 0.1f);

        Assert.That(Current.Account.diamond, Is.EqualTo(money[0].count));
    }

    [Test]
    public void The_way_to_the_home_screen_goes_through_without_a_fault()
    {
        LogIn();
        using var log = new HeardLog();
        var isHome = false;
        ServerDataMgr.Instance.SeverLoginReq(() => isHome = true);
        game.Step(seconds: 8);

        Assert.That(log.Errors, Is.Empty);
        Assert.Multiple(() =>
        {
            Assert.That(isHome, Is.True);
            Assert.That(Current.Hero.energe, Is.EqualTo(EnergyConfig.Instance.GetEnergyTipsInfo()!.StoreMax));
            Assert.That(RoundMgr.Instance.CurRoundInfo.roundId, Is.EqualTo(1));
            Assert.That(PrestigeItemMgr.Instance.GetServerWorkShopLv(GameConst.SaveHouseName), Is.EqualTo(1));
        });
    }

    [TestCase(false, ExpectedResult = 5, TestName = "A server far away that knows nobody decides what a new player owns")]
    [TestCase(true, ExpectedResult = 300, TestName = "The server on this machine that has lost its books takes them from the save")]
    public int NewToTheServer(bool isOnThisMachine)
    {
        LogIn();
        Current.Account.isNotBrandNew = true;
        Current.Account.coins = 300;
        VoManger.instance.Save();
        Restart();
        if (!isOnThisMachine) GameSDK.Host = new LocalHost(world: null);
        var server = new MadeUpServer();
        Web.ConnectTo(server);

        GameLoginLogic.instance.DoLoginLogic();
        game.Step();
        var answer = new GameLoginResponse { Uuid = Account.PlayerId, New = 1, Coin = 5 };
        server.Answer(new GameResponseFrame(0, GameConst.GameLoginRequest, answer.ToByteArray()).ToBytes());
        game.Step();

        return Current.Account.coins;
    }

    [Test]
    public void An_answer_without_a_player_is_no_login()
    {
        LogWatch.Expect("player is null");
        var again = 0;
        NetworkNotices.RetryOffered.Add(Count);
        var server = new MadeUpServer();
        Web.ConnectTo(server);

        GameLoginLogic.instance.DoLoginLogic();
        game.Step();
        server.Answer(new GameResponseFrame(0, GameConst.GameLoginRequest, new GameLoginResponse { Cash = 5 }.ToByteArray()).ToBytes());
        game.Step();
        NetworkNotices.RetryOffered.Remove(Count);

        Assert.That((again, VoManger.instance.isAlreadyLogin), Is.EqualTo((1, false)));

        void Count(int code, Action retry) => again++;
    }

    private void LogIn()
    {
        var isDone = false;
        GameLoginLogic.instance.SetLogincFinishCallback(() => isDone = true);
        GameLoginLogic.instance.DoLoginLogic();
        game.Step(seconds: 0.1f);
        Assert.That(isDone, Is.True);
    }

    private static void Restart()
    {
        VoManger.instance.FinishSaving();
        World.Reset();
        Connection.Open();
    }
}
