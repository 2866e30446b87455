using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.State.Saving;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Net;

/// <summary>
/// Every order that costs or brings something, with the connection lost before or after the server did it. What the player sees,
/// and what the server has stored, must be as if nothing had been ordered, or as if nothing had been lost.
/// </summary>
public sealed class OrderTests
{
    private const int Knife = 1, Cleaver = 2, Plenty = 500;

    /// <summary>More than the game waits before it asks again for an answer that the player doesn't wait for.</summary>
    private const float SecondsToNextTry = 6;

    /// <summary>A value of ItemEffect.type.</summary>
    private const int GivesEnergy = 8;

    private static LoggedInGame game;
    private Dictionary<string, byte[]> left;

    /// <summary>The orders by their commands. Each function gives the player what the order needs, and returns the order.</summary>
    private static readonly Dictionary<short, Func<Action>> orders = new()
    {
        [GameConst.GameBeginRequest] = () => () => VoManger.instance.CreateNewGameData(Gain),
        [GameConst.GameConsumeRequest] = () => () => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_BUJI, ShopIds.Rations),
        [GameConst.GameAdItemRequest] = () => () => Verify.OnADGainDiamon(Gain),
        [GameConst.CDKeyRequest] = () => () => QBDialogManger.Instance.Open<CDKeyDialog>(dialog =>
        {
            dialog.cdKey.text = "LADDER";
            dialog.OnClickExchangeBtn();
        }),
        [GameConst.GameReviveRequest] = () => () => Verify.OnReborn(GameLogicUtils.GetGameRebornDiamondCostNum(), Gain),
        [GameConst.GameOpenBoxRequest] = () => () => Verify.OnOpenTreasureBox([], Gain),
        [GameConst.GameShareBoxRequest] = () => () => Verify.OnShareGainBox(Gain),
        [GameConst.OpenBoxNewRequest] = () =>
        {
            Current.Account.boxNum = 2;
            return () => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CLICK_TO_OPEN_TREASURE_BOX);
        },
        [GameConst.LevelUpSkillRequest] = () => () => Verify.OnLevelUpSkill(SkillIds.CleanPlate, Gain),
        [GameConst.DailyRequest] = () =>
        {
            The<CheckIns>().count = AppVo.DaysForBlueprint;
            return () => QBDialogManger.Instance.Open<DailyRewardDialog>().OnClickGainGunBtn();
        },
        [GameConst.RpgMixEquipRequest] = () =>
        {
            The<StoryBag>().weapons.Remove(Cleaver);
            return () => Server.RpgMixEquipReq(PartOf(Cleaver));
        },
        [GameConst.RpgAddStarEquipRequest] = () => () => Server.RpgAddStarEquipReq(Cleaver, BagItemType.Weapon, PartOf(Cleaver), 1),
        [GameConst.RpgAddIntensifyEquipRequest] = () => () => Server.RpgAddIntensifyEquipReq(Cleaver, BagItemType.Weapon),
        [GameConst.RpgResolveEquipRequest] = () => () => Server.RpgResolveEquipReq(Cleaver, BagItemType.Weapon),
        [GameConst.RpgSellItemRequest] = () => () => Server.RpgSellItemReq(PartOf(Cleaver), 3),
        [GameConst.RpgCardRequest] = () => () => Server.CardRequest(1, DrawInfo.InARow),
        [GameConst.BeginDungeonRequest] = () =>
        {
            (GlobalConfig.GameMode, CombatMgr.Instance.SelectMapIndex) = (GlobalConfig.MODE_STORY, 0);
            return () => SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);
        },
        [GameConst.EndDungeonRequest] = () =>
        {
            (The<Fights>().place, The<Fights>().isFirstTime, CombatMgr.Instance.SelectMapIndex) = (0, true, 0);
            return () => Server.EndDungeonReq(isWin: true);
        },
        [GameConst.MoppingUpDungeonRequest] = () =>
        {
            CombatMgr.Instance.SelectMapIndex = 0;
            return Server.MoppingUpDungeonReq;
        },
        [GameConst.RpgWearEquipRequest] = () => () => Server.RpgWearEquipReq(BagItemType.Weapon, Cleaver, 0),
        [GameConst.RpgUseItemRequest] = () => () => Server.RpgUseItemReq(
            ItemConfig.Instance.items.First(item => item.temType == ItemType.Food && item.effect is [{ type: GivesEnergy }, ..]).ID),
        [GameConst.RpgShopRequest] = () =>
        {
            Server.GetShopRequest(ShopMgr.OddShelf, ShopRdmUI.RefreshType.GET);
            return () => Server.GetShopRequest(ShopMgr.OddShelf, ShopRdmUI.RefreshType.CashRefresh);
        },
        [GameConst.RpgShopBuyRequest] = () => () => Server.ShopBuyRequest(DropConfig.Instance.shop4[0].ID, ShopMgr.Packs),
        [GameConst.RpgGetCardGiftRequest] = () =>
        {
            The<Tickets>().Sell(MYCardMgr.MonthCardOffer);
            return () => Server.GetYMCardGiftRequest(MYCardMgr.MonthCard);
        },
        [GameConst.RpgGetTaskGiftRequest] = () => () => Server.OnRpgGetTaskGiftRequest(1, TaskClass.Daily),
        [GameConst.RpgBuyEnergyRequest] = () => () => Server.OnRpgBuyEnergyRequest(EnergyConfig.Gold),
        [GameConst.RpgDungeonReviveRequest] = () =>
        {
            The<Fights>().place = 0;
            return Server.DungeonReviveRequest;
        },
        [GameConst.RpgGetActivityGiftRequest] = () => () => ActivityMgr.Instance.OnGetGiftRequest(ActivityType.DailyGiftPack, 1),
        [GameConst.RpgChangeNameRequest] = () =>
        {
            The<Identity>().name = "Lin";
            return () => Server.OnRpgChangeNameRequest("Lina");
        },
        [GameConst.RpgDoReformRequest] = () => () => ReformDataMgr.Instance.ReformReq(Goods.Bat),
        [GameConst.RpgOperBatteryRequest] = () =>
        {
            UpgradeHouse();
            return () => DFServerDataMgr.Instance.BuildCannonReq(platformId: 2, weaponId: 0, isFree: false);
        },
        [GameConst.RpgOperWarItemRequest] = () => UpgradeHouse,
        [GameConst.RpgBuyPrestigeItem] = () => () => Server.OnRpgBuyPrestigeItem(ServerDataMgr.WithDiamonds, Goods.Cement, 1),
        [GameConst.RpgAuthenticationItem] = () =>
        {
            GameVariable.PlayerAge = The<Identity>().age = 18;
            return () => Server.RpgAuthenticationItem(ServerDataMgr.SurvivalReward);
        },
        [GameConst.RpgMoneyChangeRequest] = () => () => Server.PayDiamonds(ServerDataMgr.ForTheWayHome, price: 7, Gain),
        [GameConst.OldGetCardGiftRequest] = () =>
        {
            The<Tickets>().Sell(AdventureVIPMgr.ZCardOffer);
            return () => Server.OnOldGetCardGiftRequest(AdventureVIPMgr.ZCard);
        },
        [GameConst.OldGetActivityGiftRequest] = () => () => OldActivityMgr.Instance.OnGetGiftRequest(ActivityType.DailyGiftPack, 1),
        [GameConst.SkillUpgradeRequest] = () => () =>
            Server.OnSkillUpgradeRequest([SkillIds.CleanPlate], 0, SkillBuyType.LearnForCoins, moneyValue: 1, showLoading: false),
        [GameConst.AddSpecialItemRequest] = () => () =>
            Server.OnAddSpecialItemRequest([new SpecialItemInfo { metaID = Goods.StreetLamp, count = 1, addType = GainOrLoss.Gained }]),
        [GameConst.AirDropTakeRequest] = () => AdManager.Instance.TakeAirDropItem,
        [GameConst.ShopOrderRequest] = () =>
        {
            The<Payments>().packs.Add(ShopIds.BuildersPack);
            return Server.OnShopOrderRequest;
        },
        [GameConst.DefendWinRequest] = () => () => Server.OnDefendWinRequest(1, Gain),
        [GameConst.FinishAirportRequest] = () => () => Server.OnFinishAirportRequest(),
        [GameConst.EnterNextRoundRequest] = () =>
        {
            (The<Cities>().lit[0], The<Cities>().round) = (1, 2);
            return () => Server.OnEnterNextRoundRequest(mapId: 1);
        },
        [GameConst.PlayerNamingRequest] = () =>
        {
            The<Identity>().name = "Lin";
            return () => Server.OnPlayerNamingRequest("Lina", ServerDataMgr.AnotherName, cost: 0);
        },
    };

    private static IEnumerable<string> Commands() =>
        from command in typeof(GameConst).GetFields()
        where command.GetValue(null) is short number && GameConst.IsOrder(number)
        select command.Name;

    /// <summary>Whether the game sends it by itself, so that the player doesn't wait for the answer.</summary>
    private static bool IsReport(short command) => command is GameConst.AddSpecialItemRequest or GameConst.RpgAuthenticationItem;

    private static NetworkServerVerify Verify => NetworkServerVerify.instance;

    private static ServerDataMgr Server => ServerDataMgr.Instance;

    [OneTimeSetUp]
    public void LayIn()
    {
        game = new LoggedInGame();
        Trades.Prepare(game);
        game.Carrying(Goods.Bat);
        (The<StoryHero>().level, The<StoryHero>().cleared, The<Purse>().gold) = (10, 10, 1_000_000);
        var bag = The<StoryBag>();
        foreach (var item in ItemConfig.Instance.items) bag.items[item.ID] = Plenty;
        (bag.weapons[Knife], bag.weapons[Cleaver]) = (new Piece(), new Piece());
        game.Restart();
        game.RestartAfterCrash(() => left = PlayersFiles.Files.ToDictionary(file => file, File.ReadAllBytes));
    }

    [OneTimeTearDown]
    public void Leave() => game.Dispose();

    [TestCaseSource(nameof(Commands))]
    public void Paid_and_received_or_neither(string name)
    {
        var command = (short)typeof(GameConst).GetField(name)!.GetValue(null)!;
        var (before, after) = Play(command, loss: null);
        Assert.That(after, Is.Not.EqualTo(before), "the order does something");

        if (!IsReport(command)) LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        Assert.That(Play(command, loss: true).After, Is.EqualTo(after), "the server has done it");
        Assert.That(Play(command, loss: false).After, Is.EqualTo(before).Or.EqualTo(after), "the server has never heard of it");
    }

    [TestCase(nameof(GameConst.RpgMoneyChangeRequest))]
    [TestCase(nameof(GameConst.RpgSellItemRequest))]
    [TestCase(nameof(GameConst.GameConsumeRequest))]
    public void The_page_of_a_proxy_refuses_no_order(string name)
    {
        var command = (short)typeof(GameConst).GetField(name)!.GetValue(null)!;
        var (before, after) = Play(command, loss: null);

        LogWatch.Expect("OnError");
        Assert.That(Play(command, loss: true, hasProxy: true).After, Is.EqualTo(after), "the server has done it");
        Assert.That(
            Play(command, loss: false, hasProxy: true).After, Is.EqualTo(before).Or.EqualTo(after), "the server has never heard of it");
    }

    [Test]
    public void A_lost_order_keeps_no_other_from_being_sent([Values] bool hasProxy)
    {
        if (!hasProxy) LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        Begin();
        var before = BagMgr.Instance.GetOwnedCount(PartOf(Cleaver));

        Lose(GameConst.RpgSellItemRequest, serverAgreed: false, () => Server.RpgSellItemReq(PartOf(Cleaver), 3), hasProxy);
        Server.RpgSellItemReq(PartOf(Cleaver), 5);
        game.WaitForServer();

        Assert.That(BagMgr.Instance.GetOwnedCount(PartOf(Cleaver)), Is.EqualTo(before - 5));
    }

    [Test]
    public void A_dead_line_stops_nobody_who_has_ordered_nothing()
    {
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        Begin();
        GameVariable.PlayerAge = 18;
        Web.ConnectTo(new BadLine(game.Server, breaksAt: 0, afterItIsDone: false) { IsDead = true });

        SkillDataMgr.Instance.RequestUnlockSkillFree([SkillDataMgr.SmellySkill]);
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(MetaWorkshopConfig.WORKSHOP_TYPE_BED, isBreakOrFix: true, PrestigeItemMgr.Broken);
        Server.GetShopRequest(ShopMgr.OddShelf, ShopRdmUI.RefreshType.GET);
        Server.RpgAuthenticationItem(ServerDataMgr.SurvivalReward);
        for (var tries = 0; tries < 3; tries++) game.WaitForServer().Step(SecondsToNextTry);

        Assert.That(IsOpen(nameof(NetworkErrorDialog)), Is.False);
    }

    [Test]
    public void A_pack_that_was_handed_out_is_owed_no_longer([Values] bool serverAgreed)
    {
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        Begin();
        The<Payments>().packs.Add(ShopIds.BuildersPack);

        Lose(GameConst.ShopOrderRequest, serverAgreed, () => Server.ConfirmPack(ShopIds.BuildersPack));

        Assert.That(The<Payments>().packs, Is.Empty);
    }

    /// <param name="loss">Whether the server has done the order when the connection breaks; null if it doesn't break.</param>
    private (string Before, string After) Play(short command, bool? loss, bool hasProxy = false)
    {
        Begin();
        var order = orders[command]();
        game.WaitForServer();
        var before = Possessions();

        Lose(loss == null ? (short)0 : command, loss == true, order, hasProxy);
        return (before, Possessions());
    }

    private void Begin()
    {
        game.RestartAfterCrash(() =>
        {
            foreach (var file in PlayersFiles.Files) File.Delete(file);
            foreach (var (file, content) in left) File.WriteAllBytes(file, content);
        });
        Server.SeverLoginReq(Server.OnRpgTaskListRequest);
        game.WaitForServer();
        Dice.Seed(1);
    }

    /// <summary>Breaks the connection during an order and repairs it before the player tries again.</summary>
    private static void Lose(short command, bool serverAgreed, Action order, bool hasProxy = false)
    {
        var line = new BadLine(game.Server, command, serverAgreed) { HasProxy = hasProxy };
        Web.ConnectTo(line);
        Dice.Seed(1);
        order();
        game.WaitForServer().Step(0.5f);
        line.IsDead = false;
        for (var tries = 0; tries < 2 && IsOpen(nameof(NetworkErrorDialog)); tries++)
        {
            game.Press(Key.Enter);
            game.WaitForServer().Step(0.5f);
        }
        if (!IsReport(command)) return;

        game.Step(SecondsToNextTry);
        game.WaitForServer();
    }

    /// <summary>What the player sees, followed by what the server knows.</summary>
    private static string Possessions()
    {
        var (account, hero, bag) = (Current.Account, Current.Hero, The<StoryBag>());
        VoManger.instance.Save();
        game.WaitForServer();
        var goods = Current.Player.bagList.Concat(Current.Run.storageBox.itemVoList).Concat(account.outGameItemVoList)
            .GroupBy(item => item.metaID).Select(same => $"{same.Sum(item => item.num)} {same.Key}").Order();
        var story = bag.items.Keys.Select(id => $"{BagMgr.Instance.GetOwnedCount(id)} {id}");
        var pieces = bag.weapons.Keys.Select(id => BagMgr.Instance.GetWeaponInfoById(id))
            .Select(piece => $"{piece?.id} {piece?.intensify} {piece?.star}");
        return $"""
            {account.diamond} diamonds, {account.coins} coins, {account.boxNum} boxes, {hero.coin} gold, {hero.prestigeCoin} favours,
            {hero.energe} energy, {hero.changeNameTimes} names, house {PrestigeItemMgr.Instance.HouseLevel},
            cannon {DFServerDataMgr.Instance.GetWeaponLv(2)}, bat {ReformDataMgr.Instance.GetReformLevelByMetaId(Goods.Bat)},
            skill {SkillDataMgr.Instance.GetSkillServerLvByID(SkillIds.CleanPlate)}, blueprint {account.isGainBluePrintReward},
            {string.Join(", ", goods)}
            {string.Join(", ", story)}
            {string.Join(", ", pieces)}
            {game.Server.Memories()}
            """;
    }

    private static int PartOf(int weapon) => WeaponConfig.Instance.GetWeaponInfoById(weapon)!.makeId;

    private static T The<T>() where T : Topic => game.Server.The<T>();

    private static void UpgradeHouse() =>
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(GameConst.SaveHouseName, isBreakOrFix: false, brokeState: 0);

    /// <summary>The goods that the game gives the player when the server has agreed.</summary>
    private static void Gain() => VoManger.instance.AddItemToBag(Goods.Bread, 1);
}
