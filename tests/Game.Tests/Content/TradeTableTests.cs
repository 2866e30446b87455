/*
 * Checks the tables behind offers and trade: daily bags, investments, adverts, airdrops, gift
 * packs, tickets, channels and leaderboards. The two activity tests mirror each other, but the
 * story mode refers to goods by row number in one of three tables, while the survival game names
 * them by item id through NeedItem. Several tests also demand a fixed row number, because the
 * screens count on that many rows being there.
 */
using TriggerType = KeepTheLamp.GiftPackTriggerInfo.TriggerType;

namespace KeepTheLamp.Tests.Content;

/// <summary>The tables of tickets, bags, adverts and gift packs.</summary>
public sealed class TradeTableTests : TableCheck
{
    private const int Weekdays = 7;
    /// <summary>
    /// Used as the id of the last bag that must exist. Together with the check of the places, row 3
    /// being there means that rows 1 and 2 are too.
    /// </summary>
    private const int BagsOnTheScreen = 3;
    private const int SafeHouseOffers = 11;

    [Test]
    public void Activities_of_the_story_mode()
    {
        const string file = "Tables/Activity.json";
        var activity = ActivityConfig.Instance;
        faults.NeedPlaces(file + " DailyGiftPack", activity.DailyGiftPack, bag => bag.ID);
        faults.NeedRow(file + " DailyGiftPack", BagsOnTheScreen, activity.DailyGiftPack);
        foreach (var bag in activity.DailyGiftPack)
        {
            // One award for each weekday: 6 entries would leave a day with nothing, and 8 are
            // refused as well.
            faults.Need($"{file} DailyGiftPack {bag.ID}.award", bag.award.Length == Weekdays, "needs something for each day of the week");
            foreach (var item in bag.award.Concat(bag.award2))
                faults.NeedRow($"{file} DailyGiftPack {bag.ID}", item.id, ItemConfig.Instance.items);
        }

        faults.NeedPlaces(file + " Invest", activity.Invest, step => step.ID);
        foreach (var step in activity.Invest)
            foreach (var award in step.award) faults.NeedRow($"{file} Invest {step.ID}.award", award.id, Shelf(award.type));
        foreach (var award in activity.GetFirstRechargeInfo()!.award)
            faults.NeedRow(file + " FirstRecharge.award", award.id, Shelf(award.type));

        // An id means nothing without its type: id 4 is a weapon with type 1, a piece of equipment
        // with type 2 and an item with any other type.
        static Array Shelf(int type) => type switch
        {
            1 => WeaponConfig.Instance.weapon,
            2 => EquipConfig.Instance.equipment,
            _ => ItemConfig.Instance.items,
        };
    }

    [Test]
    public void Activities_of_the_survival_game()
    {
        const string file = "Tables/Activity.json";
        var activity = ActivityConfig.Instance;
        faults.NeedPlaces(file + " OldDailyGiftPack", activity.OldDailyGiftPack, bag => bag.ID);
        faults.NeedRow(file + " OldDailyGiftPack", BagsOnTheScreen, activity.OldDailyGiftPack);
        foreach (var bag in activity.OldDailyGiftPack)
        {
            faults.Need($"{file} OldDailyGiftPack {bag.ID}.award",
                bag.award.Length == Weekdays, "needs something for each day of the week");
            foreach (var item in bag.award) faults.NeedItem($"{file} OldDailyGiftPack {bag.ID}", item.metaID);
        }

        faults.NeedPlaces(file + " OldInvest", activity.OldInvest, step => step.ID);
        // Joins the awards of the investment steps and of the first recharge, since both need the
        // same check. The first recharge row must exist.
        foreach (var item in activity.OldInvest.SelectMany(step => step.award).Concat(activity.GetOldFirstRechargeInfo()!.award))
            faults.NeedItem(file, item.metaID);
    }

    [Test]
    public void Adverts()
    {
        const string file = "Tables/Advertising.json";
        var adverts = AdvertisingConfig.Instance;
        faults.NeedPlaces(file + " special", adverts.special, offer => offer.ID);
        faults.NeedRow(file + " special", SafeHouseOffers, adverts.special);
        foreach (var offer in adverts.special)
        {
            var row = $"{file} special {offer.ID}";
            faults.NeedText(row + ".Dec", offer.Dec);
            // An offer may restore something, hand out goods or do both, but not neither.
            faults.Need(row, offer.recover > 0 || offer.award.Length > 0, "gives nothing");
            foreach (var item in offer.award) faults.NeedItem(row + ".award", item.item);
        }

        faults.NeedPlaces(file + " EveryStart", adverts.EveryStart, parcel => parcel.ID);
        // What a parcel holds depends on the cycle, so each parcel is tried with several of them:
        // 4 parcels make 16 combinations. The row text names the cycle, as a parcel may be fine in
        // one and empty in another.
        foreach (var parcel in adverts.EveryStart)
            foreach (var cycle in new[] { 0, 1, 2, 6 })
            {
                var row = $"{file} EveryStart {parcel.ID}, cycle {cycle}";
                var goods = adverts.GetAirDropAwardByTime(parcel, cycle).Concat(adverts.GetAirDropPoolByTime(parcel, cycle)).ToList();
                // Fixed awards and the pool count together as goods, and a parcel without goods
                // still passes if it brings money.
                faults.Need(row, goods.Count > 0 || adverts.GetAirDropMoneyByTime(parcel, cycle).Length > 0, "is empty");
                foreach (var item in goods) faults.NeedItem(row, item.item);
            }

        faults.NeedPlaces(file + " InGame", adverts.InGame, button => button.ID);
        faults.NeedRow(file + " InGame", 3, adverts.InGame);
    }

    [Test]
    public void Tickets() => faults.NeedRow("Tables/Card.json card", 5, CardConfig.Instance.card);

    [Test]
    public void Gift_packs()
    {
        const string file = "Tables/GiftPackConfig.json";
        var config = GiftPackConfig.Instance;
        // Gift packs are sold through the shop list of the survival game, so their shopID has to
        // be found there.
        foreach (var pack in config.GiftPack)
            faults.NeedOneOf($"{file} GiftPack {pack.ID}.shopID", pack.shopID,
                MetaItemConfig.instance.shopList.Select(row => row.ID), "shop row");

        // Goes through the triggers by type because the type decides how param is to be read. A
        // type without triggers may give null, which is treated as an empty list.
        foreach (var type in Enum.GetValues<TriggerType>())
            foreach (var trigger in config.GetAllTriggersByType(type) ?? [])
            {
                var row = $"{file} trigger {trigger.ID}";
                faults.Need(row + ".pool", trigger.pool.Length > 0, "offers nothing");
                foreach (var pack in trigger.pool)
                    faults.Need(row + ".pool", config.GetGiftPackInfoById(pack) != null, $"there is no gift pack {pack}");
                // For ReformLv1 the parameter is the id of an item. For the other types it only
                // has to parse as a whole number, and its size is not checked.
                if (type == TriggerType.ReformLv1) faults.NeedItem(row + ".param", trigger.param);
                else faults.Need(row + ".param", int.TryParse(trigger.param, out _), "must be a number");
            }
    }

    [Test]
    public void Stores_leaderboards_and_tester_commands()
    {
        // Both ids need a row of their own; further channels are allowed.
        foreach (var id in new[] { 0, 10000 })
            faults.Need(
                "Tables/Channel.json channel", ChannelConfig.Instance.channel.Any(row => row.ChannelId == id), $"needs a row for {id}");

        faults.NeedPlaces("Tables/Rank.json RankList", RankConfig.Instance.RankList, tab => tab.ID);
        // A page of the leaderboards belongs to a tab, and its group is the row number of that tab
        // in RankList.
        foreach (var page in RankConfig.Instance.SubRank)
            faults.NeedRow($"Tables/Rank.json SubRank {page.ID}.group", page.group, RankConfig.Instance.RankList);

        // A number that is no member of the enum would still be accepted as a value of that type,
        // so it has to be checked here.
        foreach (var command in GMConfig.Instance.GM)
            faults.Need($"Tables/GMConfig.json GM {command.ID}.type", Enum.IsDefined(command.type), "is no kind of command");
    }
}
