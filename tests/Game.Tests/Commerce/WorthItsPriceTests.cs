using KeepTheLamp.Tests.Items;
using KeepTheLamp.Tests.Progression;
using KeepTheLamp.Tests.Safehouse;
using KeepTheLamp.Tests.Screens;

namespace KeepTheLamp.Tests.Commerce;

/// <summary>
/// Presses every button that costs money or an advert, in each state of the game that might offer it. The player must gain by it.
/// </summary>
public sealed class WorthItsPriceTests : LoggedInTest
{
    /// <summary>After this time a state whose cause is still there, such as hunger, has come back.</summary>
    private const float SecondsOfPlay = 13;

    private static int advertsSeen;

    /// <summary>What the player has spent: diamonds, coins, cash and adverts.</summary>
    private static (int, int, int, int) Spent =>
        (-Current.Account.diamond, -Current.Account.coins, Current.Hero.totalPayOld, advertsSeen);

    private static IEnumerable<SkillState> AllSkills => NewSkillConfig.Instance.AllSkill.Select(info => new SkillState(info));

    private static IEnumerable<TestCaseData> Offers =>
    [
        Offer("Having slept", isMade: true, game => ToBeRidOf(game, GlobalConfig.BUFF_ID_NO_SLEEP)),
        Offer("Being worn out", isMade: true, game => ToBeRidOf(game, GlobalConfig.BUFF_ID_NO_ENERGY)),
        Offer("Being worn out, for an advert", isMade: true, game => ToBeRidOf(game, GlobalConfig.BUFF_ID_NO_ENERGY, forAnAdvert: true)),
        Offer("Night", isMade: false, game => ToBeRidOf(game, GlobalConfig.BUFF_ID_IN_NIGHT)),
        Offer("People talk", isMade: false, game => ToBeRidOf(game, GlobalConfig.BUFF_NPC_KILLER)),
        Offer("Stamina at home", isMade: true, game => Recovery(game, vitals => vitals.currentEnergy = 10)),
        Offer("Stamina at home, after a rest", isMade: false, game => Recovery(game, vitals => vitals.currentEnergy = 10, isWellAgain: true)),
        Offer("Food at home", isMade: true, game => Recovery(game, vitals => vitals.currentHungry = 10)),
        Offer("Food at home, after a meal", isMade: false, game => Recovery(game, vitals => vitals.currentHungry = 10, isWellAgain: true)),
        Offer("Health at home", isMade: true, game => Recovery(game, vitals => vitals.currentBlood = 10)),
        Offer("Health at home, after a bandage", isMade: false, game => Recovery(game, vitals => vitals.currentBlood = 10, isWellAgain: true)),
        Offer("A crop", isMade: true, game => Crop(game, ChoreScreens.GardenHarvestDialog_with_an_advert)),
        Offer("A ripe crop", isMade: false, game => Crop(game, ChoreScreens.GardenHarvestDialog_ripe)),
        Offer("Another life", isMade: true, Life),
        Offer("All that the shop has, until it is sold out", isMade: true, Shop),
        Offer("A parcel", isMade: true, Parcel),
        Offer("Both tickets", isMade: true, Tickets),
        Offer("A pack", isMade: true, Pack),
        Offer("Every level of every skill", isMade: true, Skills),
        Offer("The coach", isMade: true, Coach),
        Offer("Another name", isMade: true, Name),
        Offer("Being carried home", isMade: true, WayHome),
    ];

    [TestCaseSource(nameof(Offers))]
    public void Whatever_is_paid_for_changes_more_than_the_purse(bool isMade, Func<LoggedInGame, IEnumerable<Action>> offers)
    {
        var hasPaid = false;
        foreach (var press in offers(game))
        {
            var (spent, before) = (Spent, Possessions());
            press();
            if (Spent == spent) continue;

            hasPaid = true;
            Assert.That(Possessions().Where(now => now.Value > before.GetValueOrDefault(now.Key)), Is.Not.Empty);
        }
        Assert.That(hasPaid, Is.EqualTo(isMade));
    }

    private static TestCaseData Offer(string name, bool isMade, Func<LoggedInGame, IEnumerable<Action>> press) =>
        new TestCaseData(isMade, press).SetArgDisplayNames(name);

    /// <summary>Everything of which the player wants more, with its amount. The night is only a picture.</summary>
    private static Dictionary<string, int> Possessions()
    {
        var (player, vitals) = (Current.Player, Current.Vitals);
        var owned = player.bagList.GroupBy(item => item.metaID).ToDictionary(same => same.Key, same => same.Sum(item => item.num));
        owned["health"] = vitals.currentBlood;
        owned["stamina"] = vitals.currentEnergy;
        owned["food"] = vitals.currentHungry;
        owned["able to sleep"] = player.HasBuff(GlobalConfig.BUFF_ID_NO_SLEEP) ? 0 : 1;
        owned["able to fight"] = player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY) ? 0 : 1;
        owned["blueprints"] = Current.Account.unlockItemArray.Count;
        owned["time saved"] = -Current.Run.GetOrCreateGardenVo(0).finishTime;
        owned["heroes"] = Enumerable.Range(0, 3).Count(Heroes.IsUnlocked);
        owned["pace"] = (int)(100 * AdventureVIPMgr.Instance.GetSpeedMultipleByVIPType());
        owned["at home"] = Current.Map.IsInSafeHouse ? 1 : 0;
        owned["called " + Current.Hero.playerName] = 1;
        // The skill's description, since a level that adds nothing has the same description as the one before.
        foreach (var skill in AllSkills.Where(skill => skill.Level > 0)) owned[skill.Describe(skill.Level)] = 1;
        return owned;
    }

    private static void Watch(LoggedInGame game)
    {
        game.WatchAdvert();
        advertsSeen++;
    }

    private static IEnumerable<Action> ToBeRidOf(LoggedInGame game, string buff, bool forAnAdvert = false)
    {
        game.NewRun();
        if (buff == GlobalConfig.BUFF_ID_NO_ENERGY) Current.Vitals.currentEnergy = 0;
        HudStates.LookAtBuff(game, buff, isNewRun: false);
        if (forAnAdvert) GameVariable.IsHasLoadedAd = true;
        yield return () =>
        {
            game.Hit(Key.Enter);
            if (forAnAdvert) Watch(game);
            game.Step(SecondsOfPlay);
        };
    }

    private static IEnumerable<Action> Recovery(LoggedInGame game, Action<PlayerProperty> suffer, bool isWellAgain = false)
    {
        game.NewRun().AtHomeWithAdverts();
        suffer(Current.Vitals);
        game.Step(1);
        if (isWellAgain) Current.Vitals.Refill();
        game.Step(1);
        yield return () =>
        {
            game.Hit(Key.O);
            if (!QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.ADBuffDialog)) return;
            game.Hit(Key.Enter);
            Watch(game);
        };
    }

    private static IEnumerable<Action> Crop(LoggedInGame game, Action<LoggedInGame> look)
    {
        look(game);
        GameVariable.IsHasLoadedAd = true;
        var dialog = SceneObject.FindAll<GardenHarvestDialog>().Single();
        yield return () =>
        {
            if (!dialog.btn_AD.IsActive) return;
            dialog.btn_AD.Click();
            Watch(game);
        };
    }

    private static IEnumerable<Action> Life(LoggedInGame game)
    {
        HudStates.GameLoseDialog_ForDiamonds(game);
        yield return () =>
        {
            SceneObject.FindAll<GameLoseDialog>().Single().OnClickRebornBtn();
            game.Settle().Hit(Key.Enter);
        };
    }

    private static IEnumerable<Action> Shop(LoggedInGame game)
    {
        game.NewRun().Owning(coins: 9000, diamonds: 9000).EnterSafeHouse();
        foreach (var offer in MetaItemConfig.instance.shopList.Where(offer => offer is { IsForCash: false, shopType: not 0 }))
        {
            var order = offer.Page == ShopItemType.TuZhi ? NotifyConfig.SHOP_DIALOG_BUY_TUZHI : NotifyConfig.SHOP_DIALOG_BUY_BUJI;
            for (var time = 0; time <= Math.Max(1, offer.maxBuyNum); time++)
            {
                yield return () =>
                {
                    ShopDialogMgr.Order(order, offer);
                    game.WaitForServer();
                };
            }
        }
    }

    private static IEnumerable<Action> Parcel(LoggedInGame game)
    {
        OfferScreens.ADAirdropDialog(game);
        yield return () =>
        {
            game.Hit(Key.Enter);
            Watch(game);
            game.PutGainsAway();
        };
    }

    private static IEnumerable<Action> Tickets(LoggedInGame game)
    {
        game.NewRun().EnterSafeHouse().Hit(Key.N, Key.Digit3);
        foreach (var key in (Key[])[Key.Z, Key.X]) yield return () => game.Hit(key).PayAtTheTill();
    }

    private static IEnumerable<Action> Pack(LoggedInGame game)
    {
        OfferScreens.GiftPackUI(game);
        yield return () =>
        {
            game.Hit(Key.Z).PayAtTheTill();
            game.PutGainsAway();
        };
    }

    private static IEnumerable<Action> Skills(LoggedInGame game)
    {
        game.NewRun().OnDay(99).Owning(coins: 99_000).EnterSafeHouse().Hit(Key.K);
        foreach (var skill in AllSkills.Where(skill => !skill.IsHidden))
        {
            while (skill.IsForSale)
            {
                yield return () =>
                {
                    UIMgr.Instance.GetOpen<SkillUI>()!.OnClickItem(skill);
                    game.Hit(Key.E).WaitForServer();
                };
            }
        }
    }

    private static IEnumerable<Action> Coach(LoggedInGame game)
    {
        BagScreens.ChangeRoleUI(game);
        game.Owning(diamonds: 120).Step(0.4f);
        game.TapThrough("ChangeRoleUI/ContentPanel/LeftBtn", "ChangeRoleUI/ContentPanel/UnlockBtn");
        yield return () => game.TapThrough("DiamondConfirmDialog/OkBtn");
    }

    private static IEnumerable<Action> Name(LoggedInGame game)
    {
        NamingTests.ChangeNameUI(game);
        game.Settle().Write("Moth");
        yield return () => game.Hit(Key.Enter).WaitForServer();
    }

    private static IEnumerable<Action> WayHome(LoggedInGame game)
    {
        HudStates.NewTipUI_CarriedHome(game);
        game.Owning(diamonds: 500).Settle();
        yield return () => game.Hit(Key.Enter).WaitUntil(() => Current.Map.IsInSafeHouse, "Home");
    }
}
