using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

/// <summary>Each order costs its price exactly once, or nothing happens.</summary>
public sealed class MoneyTests : LoggedIn
{
    private const int Diamonds = (int)MoneyKind.Diamonds;
    private const int Coins = (int)MoneyKind.Coins;
    private const int Screws = 58;

    [TestCase(Coins, ServerError.NotEnoughCoins)]
    [TestCase(Diamonds, ServerError.NotEnoughDiamonds)]
    public void A_bill_whose_second_half_cannot_be_paid_costs_nothing(int second, ServerError reason)
    {
        Own(diamonds: 10, coins: 5);

        var refusal = Change(Cost(Diamonds, 10), Cost(second, 6));

        Assert.That((refusal, Money), Is.EqualTo((reason, (10, 5))));
    }

    [Test]
    public void A_reward_that_came_with_an_unpaid_bill_is_still_owed()
    {
        line.Ask<DefendWinResponse>(GameConst.DefendWinRequest, new DefendWinRequest { Pass = 1 });
        var reward = DefendConfig.Instance.GetDFCheckPointInfo(1)!.money.Select(row => row.AsGain()).ToArray();

        Assert.That(Change([.. reward, Cost(Diamonds, 9999)]), Is.EqualTo(ServerError.NotEnoughDiamonds));
        Assert.That(Change(reward), Is.EqualTo(ServerError.None));
    }

    [TestCase(499, 500u, ServerError.NotEnoughDiamonds, 499)]
    [TestCase(600, 500u, ServerError.None, 100)]
    [TestCase(600, 1u, ServerError.PriceChanged, 600)]
    public void A_rebirth_costs_its_price(int diamonds, uint offered, ServerError status, int left)
    {
        Own(diamonds);

        var answer = line.Ask<GameReviveResponse>(GameConst.GameReviveRequest, new GameReviveRequest { Cash = offered });

        Assert.That((RefusedStatus.ReasonIn(answer.Status), Money.Diamonds), Is.EqualTo((status, left)));
    }

    [TestCase(ShopIds.LetterBoxBlueprint, Diamonds, ServerError.None, 60, 160, TestName = "A blueprint costs diamonds")]
    [TestCase(ShopIds.Biscuits, Coins, ServerError.None, 100, 120, TestName = "Supplies cost coins")]
    [TestCase(Goods.PackedLunch, Coins, ServerError.None, 100, 10, TestName = "A tool for the start costs coins")]
    [TestCase(Goods.BoxOfBadIdeas, Diamonds, ServerError.None, 90, 160, TestName = "Another tool costs diamonds")]
    [TestCase(ShopIds.Coach, Diamonds, ServerError.NotEnoughDiamonds, 100, 160, TestName = "A hero is too dear")]
    [TestCase(ShopIds.LetterBoxBlueprint, Coins, ServerError.NotForSale, 100, 160, TestName = "Coins don't stand in for diamonds")]
    [TestCase(ShopIds.SixtyDiamonds, Diamonds, ServerError.NotForSale, 100, 160, TestName = "What the till sells isn't sold here")]
    [TestCase(Goods.StationeryCupboard, Diamonds, ServerError.NotForSale, 100, 160, TestName = "What has no price isn't free")]
    public void Buying(string goods, int money, ServerError status, int diamondsLeft, int coinsLeft)
    {
        Own(diamonds: 100, coins: 160);

        var answer = line.Ask<GameConsumeResponse>(
            GameConst.GameConsumeRequest, new GameConsumeRequest { ShopItem = goods, ShopType = (uint)money });

        Assert.That((RefusedStatus.ReasonIn(answer.Status), Money), Is.EqualTo((status, (diamondsLeft, coinsLeft))));
    }

    [Test]
    public void A_skill_that_is_named_twice_is_paid_once()
    {
        var price = NewSkillConfig.Instance.GetUpgradeCostByID(SkillIds.CleanPlate, 1, MoneyType.Coins);
        Own(coins: 2 * price);

        line.Ask<SkillUpgradeResponse>(GameConst.SkillUpgradeRequest, new SkillUpgradeRequest
        {
            SkillID = { SkillIds.CleanPlate, SkillIds.CleanPlate },
            BuyType = (int)SkillBuyType.LearnForCoins,
        });

        Assert.That(Money.Coins, Is.EqualTo(price));
    }

    [Test]
    public void A_full_purse_stays_full()
    {
        Own(coins: int.MaxValue - 1);

        line.Ask<FinishAirportResponse>(GameConst.FinishAirportRequest, new FinishAirportRequest());

        Assert.That(Money.Coins, Is.EqualTo(int.MaxValue));
    }

    [Test]
    public void A_fight_brings_no_more_than_can_be_found_there()
    {
        Begin();
        End(new EndDungeonRequest
        {
            ItemList = { new Pb.BagItem { Id = Screws, Count = 1_000_000 }, new Pb.BagItem { Id = 1, Count = int.MaxValue } },
        });

        var bag = line.Ask<BagResponse>(GameConst.BagRequest, new BagRequest());
        Assert.That(bag.ItemList.Concat(bag.ChipList).Sum(item => (long)item.Count), Is.InRange(1, 100));
    }

    [Test]
    public void A_won_fight_cannot_also_be_lost()
    {
        Begin();
        End(new EndDungeonRequest { IsWin = 1 });
        End(new EndDungeonRequest());

        Assert.That(Hero.Coin, Is.EqualTo(DungeonConfig.Instance.checkpoint[0].gold));
    }

    [Test]
    public void Each_day_pays_once_however_often_the_clock_is_switched()
    {
        var paid = new List<(bool Present, bool Parcel)>();

        foreach (var days in (int[])[0, -1, 1, -1, 1, 1])
        {
            clock.Pass(TimeSpan.FromDays(days));
            paid.Add(TakeTheDaysPresents());
            line.Restart();
            line.LogIn();
        }

        Assert.That(paid, Is.EqualTo(new[] { true, true, false, false, false, true }.Select(isPaid => (isPaid, isPaid))));
    }

    [Test]
    public void A_clock_that_was_years_ahead_does_not_take_the_presents_of_those_years()
    {
        clock.Pass(TimeSpan.FromDays(3000));
        TakeTheDaysPresents();

        clock.Pass(TimeSpan.FromDays(-2999));

        Assert.That(TakeTheDaysPresents(), Is.EqualTo((true, true)));
    }

    [Test]
    public void Switching_the_clock_brings_no_energy()
    {
        Begin();
        var tired = Hero.Energy;

        foreach (var days in (int[])[-1, 1])
        {
            clock.Pass(TimeSpan.FromDays(days));
            Assert.That(Hero.Energy, Is.EqualTo(tired));
        }
    }

    private (int Diamonds, int Coins) Money
    {
        get
        {
            var login = line.LogIn();
            return ((int)login.Cash, (int)login.Coin);
        }
    }

    private HeroAttributeResponse Hero => line.Ask<HeroAttributeResponse>(GameConst.HeroAttributeRequest, new HeroAttributeRequest());

    private void Own(int diamonds = 0, int coins = 0) => line.World.TakeOver(new SavedAccount { diamonds = diamonds, coins = coins });

    private static MoneyItemInfo Cost(int kind, uint amount) => new() { MoneyType = kind, Value = amount };

    private ServerError Change(params MoneyItemInfo[] money) => (ServerError)line.Ask<RpgMoneyChangeResponse>(
        GameConst.RpgMoneyChangeRequest,
        new RpgMoneyChangeRequest { Oper = ServerDataMgr.ForADefenceNight, OperID = 1, Info = { money } }).ErrorCode;

    private void Begin() => line.Ask<BeginDungeonResponse>(GameConst.BeginDungeonRequest, new BeginDungeonRequest());

    private void End(EndDungeonRequest report) => line.Ask<EndDungeonResponse>(GameConst.EndDungeonRequest, report);

    private (bool Present, bool Parcel) TakeTheDaysPresents() => (
        line.Ask<GameShareBoxResponse>(GameConst.GameShareBoxRequest, new GameShareBoxRequest()).Status == 0,
        line.ErrorOf(GameConst.AirDropTakeRequest) == ServerError.None);
}
