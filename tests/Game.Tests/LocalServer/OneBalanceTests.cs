using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

/// <summary>The game and the server both subtract a price, and the player still pays it only once.</summary>
public sealed class OneBalanceTests
{

    [Test]
    public void A_rebirth_is_paid_once([Values] bool isSavedInBetween)
    {
        using var game = new LoggedInGame().NewRun().Owning(diamonds: 600);

        NetworkServerVerify.instance.OnReborn(500, () => Current.Account.diamond -= 500);
        game.WaitForServer();
        if (isSavedInBetween) VoManger.instance.Save();
        ServerDataMgr.Instance.OnMoneyChangeRequest(
            ServerDataMgr.ForTheWayHome, 0, [new MoneyItemInfo { MoneyType = (int)MoneyKind.Diamonds, Value = 20 }]);
        game.WaitForServer();
        var atOnce = Current.Account.diamond;
        game.Restart();

        Assert.That((atOnce, Current.Account.diamond), Is.EqualTo((80, 80)));
    }

    [Test]
    public void Goods_that_bring_their_price_back_are_kept()
    {
        using var game = new LoggedInGame().NewRun().Owning(diamonds: 600);

        NetworkServerVerify.instance.OnReborn(500, () =>
        {
            Current.Account.SubDiamond(500);
            Current.Account.diamond += 500;
        });
        game.WaitForServer();
        game.Restart();

        Assert.That(Current.Account.diamond, Is.EqualTo(600));
    }
}
