namespace KeepTheLamp;

/// <summary>Carries out the purchases of the survival game's shops: takes the price, gives the goods, and updates the screens.</summary>
public sealed class ShopDialogMediator : QBMediatorBasic
{
    private const int BoughtInTheShop = 9;

    private static ServerDataMgr Server => ServerDataMgr.Instance;

    public override void RegisterEvent()
    {
        Listen(NotifyConfig.SHOP_DIALOG_BUY_BUJI, OnReceiveBuyBuJi);
        Listen(NotifyConfig.SHOP_DIALOG_BUY_TUZHI, offer => Buy(offer, GiveBlueprint));
        Listen(NotifyConfig.SHOP_DIALOG_BUY_DIAMOND, offer => BuyWithCash(offer, () => Report(offer), PlayerVoHanlder.GainDiamond));
        Listen(NotifyConfig.SHOP_DIALOG_BUY_PRESTIGE, offer => BuyWithCash(offer, () => Server.OnRpgGetPrestigeItem(isAddToBag: true)));
        Listen(NotifyConfig.SHOP_DIALOG_BUY_MYCARD, offer =>
            BuyWithCash(offer, Server.GetYMCardTimeRequest, _ => MYCardMgr.Instance.OnReceiveBuyMYCardComplete(offer.ID)));
        Listen(NotifyConfig.SHOP_DIALOG_BUY_OLD_MYCARD, offer =>
            BuyWithCash(offer, Server.OnOldGetCardTimeRequest, _ => AdventureVIPMgr.Instance.OnReceiveBuyMYCardComplete(offer.ID)));
        Listen(NotifyConfig.SHOP_DIALOG_ACTIVITY_RECHARGE, offer => BuyWithCash(offer));
        Listen(NotifyConfig.SHOP_OLD_DIALOG_ACTIVITY_RECHARGE, offer => BuyWithCash(offer));
        QuillBoxFacade.NOTIFY.AddListener<int, int>(NotifyConfig.BUY_GIFT_PACK, OnReceiveBuyGiftPack);
    }

    private static void Listen(string purchaseEvent, Action<MetaShopItem> buy) =>
        QuillBoxFacade.NOTIFY.AddListener<string>(purchaseEvent, id =>
        {
            if (MetaItemConfig.instance.GetMetaShopItemByID(id) is { } offer) buy(offer);
        });

    private static void OnReceiveBuyBuJi(MetaShopItem offer)
    {
        // Not for goods that are sold for money: those come as a pack from the server.
        if (!offer.IsForCash) Buy(offer, GiveSupplies);
    }

    private static void OnReceiveBuyGiftPack(int triggerId, int giftPackId)
    {
        if (GiftPackConfig.Instance.GetGiftPackInfoById(giftPackId) is not { shopID.Length: > 0 } pack) return;
        if (MetaItemConfig.instance.GetMetaShopItemByID(pack.shopID) is not { } offer) return;

        BuyWithCash(offer, () =>
        {
            GiftPackMgr.Instance.OnBuyFinish(triggerId);

            // The server says which packs are still to be given. There may be an older one too.
            Server.OnShopOrderRequest();
            Report(offer);
        });
    }

    private static void Buy(MetaShopItem offer, Action<MetaShopItem> give)
    {
        if (!ShopDialogMgr.CanAfford(offer) || ShopDialogMgr.IsSoldOut(offer)) return;

        if (offer.IsForCash) BuyWithCash(offer, Deliver);
        else if (offer.buyType == MetaShopItem.BUY_TYPE_DIAMOND)
            NetworkServerVerify.instance.OnBuyShopItemWithDiamon(offer.ID, PayAndDeliver);
        else NetworkServerVerify.instance.OnBuyOutGameItemWithCoins(offer.ID, PayAndDeliver);

        void PayAndDeliver()
        {
            // Another purchase may have brought the last of it meanwhile.
            if (ShopDialogMgr.IsSoldOut(offer)) return;

            Pay(offer);
            Deliver();
        }

        void Deliver()
        {
            give(offer);
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.SHOP_DIALOG_REFRESH_UI);
            VoManger.instance.Save();
            Report(offer);
        }
    }

    /// <summary>
    /// Whatever diamonds the offer brings are in the account before <paramref name="paid"/> is called. Any payment may earn a
    /// present.
    /// </summary>
    /// <param name="gainDiamonds">Gives the diamonds that the offer brings. It gets the total that the server names, which means nothing
    /// after other purchases.</param>
    private static void BuyWithCash(MetaShopItem offer, Action? paid = null, Action<int>? gainDiamonds = null)
    {
        if (!GamePurchaseFacade.instance.isInitialized)
        {
            TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("Store_Closed"));
            return;
        }
        GamePurchaseFacade.instance.BuyShopItemWithCash(offer.ID, allDiamonds =>
        {
            // New diamonds have a message of their own.
            var before = Current.Account.diamond;
            gainDiamonds?.Invoke(allDiamonds);
            if (Current.Account.diamond == before) GUIFlyMsgManger.Say("Store_Done");
            ButtonEvents.Play(SoundManger.FX.Award);
            // For an offer that is sold for money, this number is its price in money.
            Current.Hero.CountPayment(offer.diamondCostNum);
            Activities.OfThisMode.AskForState();
            paid?.Invoke();
        });
    }

    private static void Pay(MetaShopItem offer)
    {
        var price = ShopDialogMgr.GetItemPriceById(offer.ID);
        if (offer.buyType == MetaShopItem.BUY_TYPE_COINS)
        {
            Current.Account.SubCoins(price);
            return;
        }
        var before = Current.Account.diamond;
        Current.Account.SubDiamond(price);
        VoManger.instance.giftPackVo.UpdateMoneyLessTime(MoneyType.Diamonds, before, Current.Account.diamond);
    }

    private static void GiveSupplies(MetaShopItem offer)
    {
        Current.Run.CountShopBuy(offer.ID);
        if (SuppliesIn(offer) is { Count: > 0 } goods) PlayerVoHanlder.GainItemListShowUI(goods);
    }

    private static List<MetaCombineInfo> SuppliesIn(MetaShopItem offer)
    {
        if (!offer.IsFromList) return [.. ShopDialogMgr.GoodsIn(offer)];
        if (ShopDialogMgr.ListOf(offer) is not { picture.Length: > 0 } list) return [];

        var count = offer.buyType == MetaShopItem.BUY_TYPE_DIAMOND && list.unit > 1 ? list.unit : 1;
        return [new MetaCombineInfo { metaID = list.picture[Dice.Range(0, list.picture.Length)], num = count }];
    }

    private static void GiveBlueprint(MetaShopItem offer)
    {
        if (offer.IsForCash) GameLogicUtils.TryToAddFistPayRewardToBag();
        if (ShopDialogMgr.NextBlueprint(offer) is not { } blueprint) return;

        Current.Account.TryToAddUnlockItemById(blueprint);
        var gains = UIMgr.Instance.Open<GainItemsUI>();
        gains.SetItemList([new MetaCombineInfo { metaID = blueprint }]);
        gains.SetTitle(QuillBoxFacade.I18N.GetText("Dialog_description_5"));
    }

    private static void Report(MetaShopItem offer) =>
        Server.OnRpgStatisticsRequest(
            BoughtInTheShop, 1, offer.ID, Tools.Instance.GetCurrentSurviveDay(), Tools.Instance.GetCurrentSceneName());
}
