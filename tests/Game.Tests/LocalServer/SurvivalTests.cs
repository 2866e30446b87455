using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class SurvivalTests : LoggedIn
{
    [Test]
    public void A_lit_city_pays_once_and_the_next_one_waits_for_the_plane()
    {
        var tooEarly = FlyTo(3);
        Light();
        Light();
        var paid = line.Ask<RpgGetPrestigeItemResponse>(GameConst.RpgGetPrestigeItem, new RpgGetPrestigeItem()).Prestige;
        var back = FlyTo(0);
        var on = FlyTo(3);
        var journey = line.Ask<FrequencyResponse>(GameConst.FrequencyRequest, new FrequencyRequest());

        Assert.Multiple(() =>
        {
            Assert.That(tooEarly, Is.EqualTo(ServerError.CityStillDark));
            Assert.That(paid, Is.EqualTo(RoundConfig.Instance.GetGainPrestigeByRound(1)));
            Assert.That(back, Is.EqualTo(ServerError.CityAlreadyLit));
            Assert.That(on, Is.EqualTo(ServerError.None));
            Assert.That(journey.CurRoundInfo, Is.EqualTo(new Pb.RoundInfo { MapId = 3, RoundId = 2 }));
            Assert.That(journey.FinishInfo.Single(), Is.EqualTo(new Pb.RoundInfo { MapId = 0, RoundId = 1 }));
        });
    }

    [Test]
    public void After_the_last_city_the_journey_starts_over()
    {
        var cities = RoundConfig.Instance.Round_name.Length;
        for (var city = 1; city < cities; city++)
        {
            Light();
            Assert.That(FlyTo(city), Is.EqualTo(ServerError.None));
        }
        Light();

        Assert.That(FlyTo(5), Is.EqualTo(ServerError.StageLocked));
        Assert.That(FlyTo(0), Is.EqualTo(ServerError.None));
        Assert.That(line.Ask<FrequencyResponse>(GameConst.FrequencyRequest, new FrequencyRequest()).FinishInfo, Is.Empty);
    }

    [Test]
    public void A_won_night_pays_what_the_table_says_and_only_once()
    {
        var reward = DefendConfig.Instance.GetDFCheckPointInfo(1)!.money;
        var wish = new RpgMoneyChangeRequest
        {
            Oper = ServerDataMgr.ForADefenceNight,
            OperID = 1,
            Info = { reward.Select(row => row.AsGain()) },
        };

        var before = Change(wish);
        Win(1);
        var after = Change(wish);
        Win(1);
        var again = Change(wish);

        Assert.That(
            (before.ErrorCode, again.ErrorCode), Is.EqualTo(((int)ServerError.NothingToCollect, (int)ServerError.NothingToCollect)));
        Assert.That(after.Info.Select(total => total.Value), Is.EqualTo(reward.Select(row => row.count)));
    }

    [Test]
    public void Skills_that_cannot_all_be_paid_cost_nothing()
    {
        string[] skills = [SkillIds.CleanPlate, SkillIds.ThickSkin];
        var price = NewSkillConfig.Instance.GetUpgradeCostByID(SkillIds.CleanPlate, 1, MoneyType.Coins);
        line.World.TakeOver(new SavedAccount { coins = price });

        var refused = line.Ask<SkillUpgradeResponse>(
            GameConst.SkillUpgradeRequest,
            new SkillUpgradeRequest { SkillID = { skills }, BuyType = (int)SkillBuyType.LearnForCoins });

        Assert.That(refused.ErrorCode, Is.EqualTo((int)ServerError.NotEnoughCoins));
        Assert.That(line.LogIn().Coin, Is.EqualTo(price));
    }

    [Test]
    public void Nobody_gets_into_debt()
    {
        line.World.TakeOver(new SavedAccount { diamonds = 10 });

        var refused = PayForTheWayHome(diamonds: 11);
        var paid = PayForTheWayHome(diamonds: 10);

        Assert.That(refused.ErrorCode, Is.EqualTo((int)ServerError.NotEnoughDiamonds));
        Assert.That((paid.ErrorCode, paid.Info.Single().Value), Is.EqualTo((0, 0)));
    }

    [Test]
    public void A_bill_that_cannot_be_paid_in_full_takes_nothing()
    {
        var pieces = new AddSpecialItemRequest
        {
            ItemList = { new SpecialItem { MetaID = Goods.StreetLamp, Count = 1, AddType = GainOrLoss.Gained } },
        };
        line.Ask<AddSpecialItemResponse>(GameConst.AddSpecialItemRequest, pieces);

        var bill = new AddSpecialItemRequest
        {
            ItemList =
            {
                new SpecialItem { MetaID = Goods.StreetLamp, Count = 1, AddType = GainOrLoss.UsedUp },
                new SpecialItem { MetaID = ItemIds.LighthouseTop, Count = 1, AddType = GainOrLoss.UsedUp },
            },
        };
        var refused = line.Ask<AddSpecialItemResponse>(GameConst.AddSpecialItemRequest, bill);

        Assert.That(refused.ErrorCode, Is.EqualTo((int)ServerError.NotOwned));
        var left = line.Ask<SpecialItemSyncResponse>(GameConst.SpecialItemSyncRequest, new SpecialItemSyncRequest());
        Assert.That(left.ItemList.Single().MetaID, Is.EqualTo(Goods.StreetLamp));
    }

    [Test]
    public void The_house_grows_step_by_step_and_its_first_cannon_is_a_present()
    {
        Assert.That(Raise(PrestigeItemMgr.HouseCode), Is.EqualTo(ServerError.HouseTooSmall), "the workshops come first");
        while (Size < 2)
        {
            for (var workshop = 1; workshop <= 3; workshop++) Raise(workshop);
            Assert.That(Raise(PrestigeItemMgr.HouseCode), Is.EqualTo(ServerError.None));
        }

        var first = DefendConfig.Instance.ammunition[0].ID;
        var built = line.Ask<RpgOperBatteryResponse>(GameConst.RpgOperBatteryRequest, new RpgOperBatteryRequest
        {
            Oper = DFServerDataMgr.Build,
            Info = new BatteryInfo { Id = 1 },
            Weaponid = first,
        });
        var second = line.Ask<RpgOperBatteryResponse>(GameConst.RpgOperBatteryRequest, new RpgOperBatteryRequest
        {
            Oper = DFServerDataMgr.Build,
            Info = new BatteryInfo { Id = 2 },
            Weaponid = first,
        });

        Assert.That((built.ErrorCode, built.Info.Weaponid, built.Info.Lv), Is.EqualTo((0, first, 1)));
        Assert.That(second.ErrorCode, Is.EqualTo((int)ServerError.MaterialMissing));
    }

    private void Win(uint night) => line.Ask<DefendWinResponse>(GameConst.DefendWinRequest, new DefendWinRequest { Pass = night });

    private int Size => DefendConfig.Instance.GetSafeZoneInfo(Level(PrestigeItemMgr.HouseCode))!.house;

    private int Level(int part) =>
        line.Ask<RpgWarItemResponse>(GameConst.RpgWarItemRequest, new RpgWarItemRequest()).Info.FirstOrDefault(one => one.Id == part)?.Lv
            ?? 0;

    private ServerError Raise(int part) => (ServerError)line.Ask<RpgOperWarItemResponse>(
        GameConst.RpgOperWarItemRequest,
        new RpgOperWarItemRequest { Oper = PrestigeItemMgr.Upgrade, Info = new WarItemInfo { Id = part, Lv = Level(part) + 1 } }).ErrorCode;

    private void Light() => line.Ask<FinishAirportResponse>(GameConst.FinishAirportRequest, new FinishAirportRequest());

    private ServerError FlyTo(int city) => (ServerError)line.Ask<EnterNextRoundResponse>(
        GameConst.EnterNextRoundRequest, new EnterNextRoundRequest { MapId = city }).ErrorCode;

    private RpgMoneyChangeResponse PayForTheWayHome(uint diamonds) => Change(new RpgMoneyChangeRequest
    {
        Oper = ServerDataMgr.ForTheWayHome,
        Info = { new MoneyItemInfo { MoneyType = MoneyType.Diamonds, Value = diamonds } },
    });

    private RpgMoneyChangeResponse Change(RpgMoneyChangeRequest wish) =>
        line.Ask<RpgMoneyChangeResponse>(GameConst.RpgMoneyChangeRequest, wish);
}
