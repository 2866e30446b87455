/*
 * Makes a fixed sequence of trades and describes what the player owns after them, so that states
 * can be compared as text. Prepare must come first, because it provides the money, materials and
 * task counts that the trades use up. Make picks a trade by its number and settles the game;
 * Wealth asks the server afresh and puts the answers and the local state into one string. Several
 * trades save halfway on purpose, which gives a kill the chance to fall between payment and goods.
 */
using Google.Protobuf;
using KeepTheLamp.Tests.Safehouse;
using Pb;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>A player who trades in every way there is: with money and goods in the game, in the books, or in both.</summary>
internal static class Trades
{
    /// <summary>
    /// Each kind is made once per round, with rounds counted from 0. The array of weapons is
    /// indexed by round, so it needs at least this many entries.
    /// </summary>
    private const int Rounds = 3;
    private const string Tool = Goods.PackedLunch;
    /// <summary>
    /// In seconds of real time, not of game time.
    /// </summary>
    private const float UntilTheTillIsAsked = 0.2f;

    private static readonly string[] weapons = [Goods.Broom, Goods.Knife, Goods.Bat];

    /// <summary>
    /// Each entry gets the game and the round. It has to change something that Wealth reports in
    /// every round, because TradeKills throws when two neighbouring states are equal. The order
    /// decides which number a trade has.
    /// </summary>
    private static readonly Action<LoggedInGame, int>[] kinds =
    [
        (game, _) => PayAtTheTill(game, () => Order(NotifyConfig.SHOP_DIALOG_BUY_DIAMOND, ShopIds.SixtyDiamonds)),
        (game, _) => PayAtTheTill(game,
            () => GamePurchaseFacade.instance.BuyShopItemWithCash(ShopIds.BuildersPack, _ => ServerDataMgr.Instance.OnShopOrderRequest())),
        (_, _) => Order(NotifyConfig.SHOP_DIALOG_BUY_BUJI, ShopIds.Rations),
        (_, round) => ServerDataMgr.Instance.OnSkillUpgradeRequest(
            [SkillIds.CleanPlate], round, round == 0 ? SkillBuyType.LearnForCoins : SkillBuyType.RaiseForCoins, moneyValue: 1,
            showLoading: false),
        (_, _) => BuyInTheShop(),
        (_, _) => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_BUY_BTN, Tool),
        (_, _) => BuyGoldWithoutCounting(),
        (_, _) => PayTheServerForGoods(),
        (_, _) => SellWithoutAsking(),
        (_, round) => WinNight(round + 1),
        (_, _) => PrestigeItemMgr.Instance.WorkShopUpgradeReq(GameConst.SaveHouseName, isBreakOrFix: false, brokeState: 0),
        (_, _) => ServerDataMgr.Instance.OnRpgBuyPrestigeItem(ServerDataMgr.WithPrestige, Goods.Cement, 1),
        (_, round) => OldActivityMgr.Instance.OnGetGiftRequest(round == 0 ? ActivityType.FirstRecharge : ActivityType.Invest, round),
        (_, _) => CatchParcel(),
        (_, round) => ReformDataMgr.Instance.ReformReq(weapons[round]),
        TakeDailyBag,
        (_, round) => ServerDataMgr.Instance.OnRpgGetTaskGiftRequest(round + 1, TaskClass.Daily),
        UseTicket,
        (_, _) => ShopMgr.Instance.BuySlipsAndDraw(DrawInfo.InARow),
        (_, _) => ServerDataMgr.Instance.OnRpgBuyEnergyRequest(EnergyConfig.Energy),
        (_, _) => ArmThePorch(),
    ];

    public static int Kinds => kinds.Length;

    /// <summary>
    /// With 21 kinds and 3 rounds this gives 63 trades.
    /// </summary>
    public static int Count => Rounds * Kinds;

    private static TaskInfo[] DailyTasks => IndexConfig.Instance.Task[..Rounds];

    public static void Prepare(LoggedInGame game)
    {
        var (houses, cannon) = (DefendConfig.Instance.safezone, DefendConfig.Instance.ammunition[0]);
        // The first level with house 2. The player starts there, and the slice below pays for one
        // upgrade per round from that level on.
        var beforeThePorch = Array.FindIndex(houses, level => level.house == 2);
        game.NewRun().Carrying(Goods.PistolRounds, 50).LivingAtLevel(beforeThePorch, workshops: 3);
        // Counts each task up to its required value, so that its gift can be asked for in the
        // round of the same index.
        foreach (var task in DailyTasks) game.Server.The<KeepTheLamp.LocalServer.Tasks>().Count((TaskType)task.taskType, task.taskVal);
        game.AbleToPay(houses[beforeThePorch..(beforeThePorch + Rounds)].SelectMany(level => level.makeId));
        // Covers building the cannon in round 0, then the upgrades from levels 1 and 2 in the two
        // later rounds, as ArmThePorch makes them.
        game.AbleToPay(cannon.makeId.Concat(Enumerable.Range(1, Rounds - 1).SelectMany(cannon.PriceToUpgrade)));
        var materials = weapons.SelectMany(weapon => ReformDataMgr.Instance.NextMaterials(weapon)!);
        game.AbleToPay(materials.Select(cost => new IdCount { id = cost.metaID, count = cost.num })).Owning(coins: 90_000, diamonds: 5000);
    }

    /// <summary>
    /// Numbers below Kinds all fall in round 0, so each kind is made in its first variant.
    /// </summary>
    public static void MakeOneOfEachKind(LoggedInGame game)
    {
        Prepare(game);
        for (var trade = 0; trade < Kinds; trade++) Make(game, trade);
    }

    public static void Make(LoggedInGame game, int trade)
    {
        // The remainder picks the kind and the quotient the round: trade 22 is kind 1 in round 1.
        kinds[trade % kinds.Length](game, trade / kinds.Length);
        Settle(game);
    }

    /// <summary>All that the player has paid and owns, asked of the game and of the server.</summary>
    public static string Wealth(LoggedInGame game)
    {
        var store = new ChannelLogin { data = Json.Write(new ChannelAccount { token = SDKDataMgr.Instance.Token }) };
        // Filled in by the callbacks below. The text may be built only after Settle has let the
        // answers arrive.
        var (paid, nights) = (0, 0u);
        Ask(GameConst.GameLoginRequest, new GameLoginRequest { Data = Json.Write(store) }, GameLoginResponse.Parser,
            answer => paid = answer.TotalPay);
        Ask(GameConst.DefendPassRequest, new DefendPassRequest(), DefendPassResponse.Parser, answer => nights = answer.Pass);
        ServerDataMgr.Instance.HeroAttributeReq();
        ServerDataMgr.Instance.RefreshBag();
        ServerDataMgr.Instance.OnRpgGetDiamondRequest();
        Settle(game);

        // Stacks of the same item are added up and the lines sorted below, so neither the split
        // into stacks nor the order in the bag makes two equal states look different.
        var bag = Current.Player.bagList.GroupBy(item => item.metaID)
            .Select(same => $"{same.Sum(item => item.num)} {same.Key}");
        return $"paid {paid}, {Current.Account.diamond} diamonds, {Current.Account.coins} coins, "
            + $"{Current.Hero.coin} gold, {nights} nights, "
            + $"{weapons.Sum(ReformDataMgr.Instance.GetReformLevelByMetaId)} reforms, "
            + $"house {PrestigeItemMgr.Instance.HouseLevel} with \"{DFServerDataMgr.Instance.GetWeaponId(1)}\", "
            + $"{Current.Account.GetItemVoNum(Tool)} tools, "
            + $"{DailyTasks.Sum(task => BagMgr.Instance.GetOwnedCount(task.award[0].id))} things for tasks, "
            + $"cannon {DFServerDataMgr.Instance.GetWeaponLv(2)}, "
            + $"skill {SkillDataMgr.Instance.GetSkillServerLvByID(SkillIds.CleanPlate)}, {string.Join(", ", bag.Order())}";
    }

    /// <summary>The disk keeps up with every frame, so that each state that is saved at all can be hit.</summary>
    private static void Settle(LoggedInGame game)
    {
        // Steps at least once, so that a request just made gets a frame even if nothing is waiting
        // yet, and goes on while World still has post.
        do
        {
            game.Step();
            SaveFile.FinishWriting();
        }
        while (World.HasPost);
    }

    private static void PayAtTheTill(LoggedInGame game, Action order)
    {
        order();
        // Lets the order bring up the store dialog before it is looked for.
        Settle(game);
        game.Find<StoreDialog>("Wrap_StoreDialog/StoreDialog").OnClickPayBtn();
        // Keeps stepping by the real clock, so that the purchase can be completed after the click.
        for (var end = Time.RealNow + UntilTheTillIsAsked; Time.RealNow < end;) Settle(game);
    }

    private static void Order(string purchaseEvent, string offer) => QuillBoxFacade.NOTIFY.Broadcast(purchaseEvent, offer);

    private static void BuyInTheShop() => NetworkServerVerify.instance.OnBuyShopItemWithDiamon(ShopIds.TypewriterBlueprint, () =>
    {
        Current.Account.SubDiamond(MetaItemConfig.instance.GetMetaShopItemByID(ShopIds.TypewriterBlueprint)!.PriceAfter(0));
        // The diamonds are gone and the biscuits not yet in the bag, and this state is forced to
        // disk.
        SaveTooEarly();
        VoManger.instance.AddItemToBag(Goods.Biscuits, 8);
    });

    /// <summary>Doesn't save, and asks for the balance instead of counting.</summary>
    private static void BuyGoldWithoutCounting() => Ask(
        GameConst.RpgBuyEnergyRequest, new RpgBuyEnergyRequest { Type = EnergyConfig.Gold }, RpgBuyEnergyResponse.Parser,
        _ => ServerDataMgr.Instance.OnRpgGetDiamondRequest());

    private static void PayTheServerForGoods()
    {
        ServerDataMgr.Instance.OnMoneyChangeRequest(
            ServerDataMgr.ForTheWayHome, 0, [new MoneyItemInfo { MoneyType = MoneyType.Coins, Value = 7 }],
            () => VoManger.instance.AddItemToBag(Goods.Bread, 1));
        // Saves straight after the request is sent, outside the callback that adds the bread.
        SaveTooEarly();
    }

    private static void SellWithoutAsking()
    {
        // The coins are saved before the goods leave the bag. Three rounds use 15 of the 50 rounds
        // that Prepare hands out.
        PlayerVoHanlder.GainCoins(11);
        SaveTooEarly();
        PlayerVoHanlder.SubNoDurabilityItem(Goods.PistolRounds, 5);
    }

    /// <summary>
    /// Nights count from 1. The reward is asked for only in the answer to the win, so the two are
    /// separate requests.
    /// </summary>
    public static void WinNight(int night) =>
        Ask(GameConst.DefendWinRequest, new DefendWinRequest { Pass = (uint)night }, DefendWinResponse.Parser, _ =>
        {
            var reward = DefendConfig.Instance.GetDFCheckPointInfo(night)!.money;
            ServerDataMgr.Instance.OnMoneyChangeRequest(ServerDataMgr.ForADefenceNight, night, reward.Select(row => row.AsGain()));
        });

    private static void TakeDailyBag(LoggedInGame game, int round)
    {
        // Round 0 takes gift 1, round 1 pays for a bag at the till, and round 2 takes gift 2.
        if (round == 1) PayAtTheTill(game, () => Order(NotifyConfig.SHOP_OLD_DIALOG_ACTIVITY_RECHARGE, ShopIds.SecondBagOfTheDay));
        else OldActivityMgr.Instance.OnGetGiftRequest(ActivityType.DailyGiftPack, round == 0 ? 1 : 2);
    }

    private static void UseTicket(LoggedInGame game, int round)
    {
        var (card, offer) = AdventureVIPMgr.Instance.OnSale[0];
        // Rounds 0 and 2 buy the card; round 1 asks for the gift of the card bought before.
        if (round == 1) AdventureVIPMgr.Instance.AskForGift(card);
        else PayAtTheTill(game, () => Order(NotifyConfig.SHOP_DIALOG_BUY_OLD_MYCARD, offer));
    }

    private static void CatchParcel()
    {
        // Put back to 0 in each round, so that no waiting time stands before the parcel.
        VoManger.instance.adVo.nextUnlockTime = 0;
        AdManager.Instance.TakeAirDropItem();
    }

    private static void ArmThePorch()
    {
        var cannons = DFServerDataMgr.Instance;
        // Level 0 means that nothing is built yet, so round 0 builds and later rounds upgrade.
        if (cannons.GetWeaponLv(2) > 0) cannons.CannonUpgradeReq(platformId: 2);
        else cannons.BuildCannonReq(platformId: 2, weaponId: 0, isFree: false);
    }

    private static void SaveTooEarly()
    {
        // Save alone may return before the file is written; FinishWriting waits for it.
        VoManger.instance.Save();
        SaveFile.FinishWriting();
    }

    private static void Ask<T>(short command, IMessage request, MessageParser<T> parser, Action<T> then) where T : IMessage<T>
    {
        // Fills in the player only where the message type has a uuid field; others are sent as
        // they are.
        request.Descriptor.FindFieldByName("uuid")?.Accessor.SetValue(request, GlobalConfig.PLAYER_ID);
        new GameHttpRequestProxy().SendRequest(command, request, parser, then);
    }
}
