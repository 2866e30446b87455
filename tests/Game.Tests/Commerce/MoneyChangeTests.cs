using Google.Protobuf;
using KeepTheLamp.Tests.Net;
using KeepTheLamp.Tests.State;
using Pb;

namespace KeepTheLamp.Tests.Commerce;

public sealed class MoneyChangeTests : WithGame
{
    [Test]
    public void Only_money_that_was_paid_can_be_gone_after_it()
    {
        var (account, hero, server) = (Current.Account, Current.Hero, new MadeUpServer());
        (account.diamond, account.coins, hero.prestigeCoin) = (20, 10, 30);
        Web.ConnectTo(server);

        ServerDataMgr.Instance.PayDiamonds(ServerDataMgr.ForTheWayHome, price: 20, () => { });
        var totals = new RpgMoneyChangeResponse
        {
            Info =
            {
                new MoneyItemInfo { MoneyType = MoneyType.Diamonds },
                new MoneyItemInfo { MoneyType = MoneyType.Coins },
                new MoneyItemInfo { MoneyType = MoneyType.Prestige, Value = 31 },
            },
        };
        server.Answer(new GameResponseFrame(0, GameConst.RpgMoneyChangeRequest, totals.ToByteArray()).ToBytes());
        game.Step();

        Assert.That((account.diamond, account.coins, hero.prestigeCoin), Is.EqualTo((0, 10, 31)));
    }
}
