/*
 * Runs the same kinds of purchase over a connection that fails for one chosen command, and
 * compares stock and levels before and after a retry. In the paid orders a test reads the price
 * from the game's own data, gives the player twice that amount and hands the request to Order,
 * which breaks the line, sends, checks, mends the line and tries again. The two tests about
 * presents steer the line from Break themselves. Both fixture flags go into BadLine, and
 * serverAgreed also sets the expected outcome through Steps.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Net;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Safehouse;

/// <summary>
/// The connection breaks during an order, before or after the server did it. The player pays and gets the goods, or neither.
/// </summary>
[TestFixture(false, true)]
[TestFixture(true, true)]
[TestFixture(true, false)]
public sealed class LostAnswerTests(bool serverAgreed, bool serverKnowsNumbers) : ChoreTest
{
    private const int BedCode = 1;

    private static PrestigeItemMgr House => PrestigeItemMgr.Instance;

    /// <summary>
    /// Serves both as the number of levels gained and as the factor for the price, so goods and
    /// payment have to agree: with 1 the house goes from 5 to 6 and one price is gone, with 0
    /// neither changes.
    /// </summary>
    private int Steps => serverAgreed ? 1 : 0;

    [Test]
    public void The_house()
    {
        var price = HouseScreens.PriceOf(6);
        // Stock for two orders lets a double charge go through and show in Order. With stock for
        // one, a second charge could fail for want of goods and stay unseen.
        game.NewRun().LivingAtLevel(5).AbleToPay(price, times: 2);

        Order(GameConst.RpgOperWarItemRequest, price,
            () => House.WorkShopUpgradeReq(GameConst.SaveHouseName, isBreakOrFix: false, brokeState: 0));

        Assert.That(House.HouseLevel, Is.EqualTo(5 + Steps));
    }

    [Test]
    public void A_better_workshop()
    {
        var price = Counted(MetaWorkshopConfig.instance.GetWorkshopLevelInfo(Bench, 3)!.BuildPrice().Items);
        game.NewRun().LivingAtLevel(6, workshops: 2).AbleToPay(price, times: 2);

        Order(GameConst.RpgOperWarItemRequest, price, () => House.WorkShopUpgradeReq(Bench, isBreakOrFix: false, brokeState: 0));

        Assert.That(Run.GetWorkshopLevelByType(Bench), Is.EqualTo(2 + Steps));
    }

    [Test]
    public void A_repair()
    {
        var price = Counted(MetaWorkshopConfig.instance.GetWorkshopLevelInfo(Bed, 1)!.RepairPrice().Items);
        game.NewRun().LivingAtLevel(1).AbleToPay(price, times: 2);
        // The part is broken on the server only. The request and the wait after it bring that
        // state to the client before the order starts.
        game.Server.The<House>().parts[BedCode].isBroken = true;
        ServerDataMgr.Instance.OnRpgWarItemRequest();
        game.WaitForServer();

        Order(GameConst.RpgOperWarItemRequest, price, () => House.WorkShopUpgradeReq(Bed, isBreakOrFix: true, PrestigeItemMgr.Whole));

        // A broken bed counts as level 0, so the repair shows as 1 and a repair that didn't happen
        // as 0.
        Assert.That(Run.GetWorkshopLevelByType(Bed), Is.EqualTo(Steps));
    }

    [Test]
    public void A_cannon()
    {
        var price = DFServerDataMgr.Instance.PriceToPut(2, DefendConfig.Instance.ammunition[0]);
        game.NewRun().LivingAtLevel(6).AbleToPay(price, times: 2);

        Order(GameConst.RpgOperBatteryRequest, price,
            () => DFServerDataMgr.Instance.BuildCannonReq(platformId: 2, weaponId: 0, isFree: false));

        Assert.That(DFServerDataMgr.Instance.GetWeaponLv(2), Is.EqualTo(Steps));
    }

    [Test]
    public void The_first_cannon_is_a_present_and_comes_in_any_case()
    {
        game.NewRun().LivingAtLevel(2).AbleToPay(HouseScreens.PriceOf(3));
        // Only the cannon's command is broken here, not the one for the house, so the upgrade goes
        // through and the present that follows it gets lost.
        var line = Break(GameConst.RpgOperBatteryRequest);
        House.WorkShopUpgradeReq(GameConst.SaveHouseName, isBreakOrFix: false, brokeState: 0);
        game.WaitForServer();
        TryAgain();

        // The first retry ran on a dead line and must bring the error dialog up again, as this
        // second TryAgain asserts that it is open. The result is house 3 and cannon 1 in each
        // fixture, without Steps.
        line.IsDead = false;
        TryAgain();

        Assert.That((House.HouseLevel, DFServerDataMgr.Instance.GetWeaponLv(1)), Is.EqualTo((3, 1)));
    }

    [Test]
    public void A_reform()
    {
        // The bat is itself among the materials. It is left out of the price because the player
        // carries it already and must still have it afterwards.
        var price = Counted(ReformDataMgr.Instance.NextMaterials(Goods.Bat)!.Where(cost => cost.metaID != Goods.Bat));
        game.NewRun().LivingAtLevel(10).Carrying(Goods.Bat).AbleToPay(price, times: 2);

        Order(GameConst.RpgDoReformRequest, price, () => ReformDataMgr.Instance.ReformReq(Goods.Bat));

        // The level is held in two places, by the manager and on the item in the bag, and both
        // must agree.
        Assert.That(ReformDataMgr.Instance.GetReformLevelByMetaId(Goods.Bat), Is.EqualTo(Steps));
        Assert.That(Bag.Single(item => item.metaID == Goods.Bat).reformLv, Is.EqualTo(Steps));
    }

    [Test]
    public void A_special_weapon_comes_once_and_nobody_has_to_wait_for_it()
    {
        var weapon = new SpecialItemInfo { metaID = Goods.StreetLamp, count = 1, addType = GainOrLoss.Gained };
        game.NewRun();
        var line = Break(GameConst.AddSpecialItemRequest);

        ServerDataMgr.Instance.OnAddSpecialItemRequest([weapon]);
        // An ordinary request sent behind the lost one shows that the queue isn't held up: no
        // error dialog may open for it.
        ServerDataMgr.Instance.HeroAttributeReq();
        PlayOn();
        Assert.That((IsOpen(nameof(NetworkErrorDialog)), Owned(weapon.metaID)), Is.EqualTo((false, 0)));

        line.IsDead = false;
        PlayOn();
        // Nobody presses a key here, so the weapon has to come by itself once the line works. It
        // must be exactly one, even where the server had already booked it the first time.
        Assert.That(Owned(weapon.metaID), Is.EqualTo(1));

        void PlayOn()
        {
            for (var i = 0; i < 4; i++) game.WaitForServer().Step(6);
        }
    }

    private static IdCount[] Counted(IEnumerable<MetaCombineInfo> price) =>
        [.. price.Select(cost => new IdCount { id = cost.metaID, count = cost.num })];

    /// <summary>
    /// Checks that nothing is taken while the connection is broken, and afterwards the price only if the server did the order.
    /// </summary>
    private void Order(short command, IdCount[] price, Action order)
    {
        // The stock is noted before the order, so the check below also covers the case in which
        // the server has already taken the price but its answer was lost.
        var (before, line) = (Possessions, Break(command));
        order();
        game.WaitForServer();
        Assert.That(Possessions, Is.EquivalentTo(before));

        line.IsDead = false;
        TryAgain();

        // For a cost of 4 the stock must fall by 4 if the server did the order, not by 8, and by 0
        // if it didn't, although the line works again by then.
        Assert.That(price.Select(cost => before[cost.id] - Owned(cost.id)), Is.EqualTo(price.Select(cost => Steps * cost.count)));
    }

    /// <summary>
    /// Names the two log messages that the failure causes before they can appear, then puts the bad
    /// line in place of the connection. The caller keeps the line to mend it through IsDead.
    /// </summary>
    private BadLine Break(short command)
    {
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        var line = new BadLine(game.Server, command, serverAgreed, serverKnowsNumbers);
        Web.ConnectTo(line);
        return line;
    }

    /// <summary>
    /// Half a second gives the error dialog time to open. A missing dialog fails the test here,
    /// before Enter could reach some other window.
    /// </summary>
    private void TryAgain()
    {
        game.Step(0.5f);
        Assert.That(IsOpen(nameof(NetworkErrorDialog)));
        game.Press(Key.Enter);
        game.WaitForServer();
    }
}
