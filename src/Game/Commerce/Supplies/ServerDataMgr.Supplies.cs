using Pb;

namespace KeepTheLamp;

// The requests for the shop of the story mode. The answers contain the remaining money, not the price.
// Requests that cost something go through Order, which ignores a second press of the same button.
public sealed partial class ServerDataMgr
{
    public void CardRequest(int id, int count) =>
        Order(GameConst.RpgCardRequest, new RpgCardRequest { Id = id, Num = count }, RpgCardResponse.Parser, OnRpgCardResponse);

    public void GetShopRequest(int shopId, ShopRdmUI.RefreshType refresh)
    {
        var request = new RpgShopRequest { ShopId = shopId, Flag = (int)refresh };
        if (GameConst.IsOrder(GameConst.RpgShopRequest, request))
            Order(GameConst.RpgShopRequest, request, RpgShopResponse.Parser, OnRpgShopResponse, failed: ShopMgr.Instance.DoubtShelf);
        else Ask(GameConst.RpgShopRequest, request, RpgShopResponse.Parser, OnRpgShopResponse);
    }

    /// <returns>Whether the request was sent.</returns>
    public bool ShopBuyRequest(int id, int shopId) => Order(
        GameConst.RpgShopBuyRequest, new RpgShopBuyRequest { Idx = id, ShopId = shopId }, RpgShopBuyResponse.Parser, OnRpgShopBuyResponse,
        failed: () => ShopMgr.Instance.WaitForCard = 0);

    public void OnRpgBuyEnergyRequest(int type) => Order(
        GameConst.RpgBuyEnergyRequest, new RpgBuyEnergyRequest { Type = type }, RpgBuyEnergyResponse.Parser, OnRpgBuyEnergyResponse);

    /// <summary>Asks for the limits of a new day. Only the answer to a login contains them, so this is one.</summary>
    public void AskForNewDay() => Ask(GameConst.SeverLoginRequest, StoryLogin(), ServerLoginResponse.Parser, answer =>
    {
        var hero = Current.Hero;
        (hero.buyEnergyCount, hero.buyCoinCount) = (answer.BuyCount, answer.BuyCoinCount);
        ShopMgr.Instance.StartDay(answer.FreeCard);
        DelegateMgr.Instance.shopDialogRefresh.Send();
    });

    private static void OnRpgCardResponse(RpgCardResponse answer)
    {
        var (bag, shop) = (BagMgr.Instance, ShopMgr.Instance);
        PutIntoBag(answer.ItemList.Concat(answer.ChipList).Concat(answer.ResolveChipList), answer.WeaponList, answer.EquipList);
        if (answer.UseCount != 0) bag.UpdateItem(DropConfig.Instance.GetDrawInfo()!.tickets, -answer.UseCount);
        else shop.FreeCard = Math.Max(0, shop.FreeCard - 1);

        UIMgr.Instance.Open<ShopCardShowUI>();
        DelegateMgr.Instance.cardSuccess.Send(answer);
        DelegateMgr.Instance.updateBagItem.Send();
        DelegateMgr.Instance.shopDialogRefresh.Send();
    }

    private static void OnRpgShopResponse(RpgShopResponse answer)
    {
        ShopMgr.Instance.UpdateShop(answer);
        Current.Account.diamond = answer.Diamond;
        DelegateMgr.Instance.shopDialogRefresh.Send();
        DelegateMgr.Instance.rdmShopRefresh.Send();
        DelegateMgr.Instance.shopRefresh.Send();
    }

    private static void OnRpgShopBuyResponse(RpgShopBuyResponse answer)
    {
        ReceiveAndTell(answer.ItemList);
        if (answer.PriceType == ShopSellItem.ForGold) Current.Hero.coin = answer.Price;
        if (answer.PriceType == ShopSellItem.ForDiamonds) Current.Account.diamond = answer.Price;
        ShopMgr.Instance.OnBuyItem(answer.ShopId, answer.Idx);

        ButtonEvents.Play(SoundManger.FX.GUI_award);
        DelegateMgr.Instance.updateBagItem.Send();
        DelegateMgr.Instance.rdmShopRefresh.Send();
        ShopMgr.Instance.CheckCard();
    }

    private static void OnRpgBuyEnergyResponse(RpgBuyEnergyResponse answer)
    {
        var (hero, account) = (Current.Hero, Current.Account);
        var told = (answer.BuyCount, answer.Value, answer.Cash);
        if (answer.Type == EnergyConfig.Energy) (hero.buyEnergyCount, hero.energe, account.diamond) = told;
        if (answer.Type == EnergyConfig.Gold) (hero.buyCoinCount, hero.coin, account.diamond) = told;
        DelegateMgr.Instance.onBuyEnergyRefresh.Send(answer);
        DelegateMgr.Instance.LoginFinishListener.Send();
    }
}
