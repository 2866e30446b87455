namespace KeepTheLamp;

/// <summary>Buys a hero, before a run or during one.</summary>
public sealed class ChoiceHeroDialogMediator : QBMediatorBasic
{
    public override void RegisterEvent() =>
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.CHOICE_HERO_UNLOCK_HERO, OnReceiveUnlockHeroNofity);

    private static void OnReceiveUnlockHeroNofity(string unlockHeroMetaID)
    {
        if (MetaItemConfig.instance.GetMetaShopItemByID(unlockHeroMetaID) is not { } meta) return;

        if (!int.TryParse(meta.unlockMetaID, out var hero)) Log.Error($"Can't parse unlock metaID {meta.unlockMetaID} to int");
        else if (meta.buyType is MetaShopItem.BUY_TYPE_COINS or MetaShopItem.BUY_TYPE_DIAMOND)
            AccountPurchase.Buy(meta.ID, meta.diamondCostNum, meta.buyType == MetaShopItem.BUY_TYPE_COINS, () => Unlock(hero));
        else DoUnlockHeroByCrash(meta);
    }

    /// <summary>Buys a hero with real money.</summary>
    private static void DoUnlockHeroByCrash(MetaShopItem meta) => GamePurchaseFacade.instance.BuyShopItemWithCash(meta.ID, _ =>
    {
        Unlock(int.Parse(meta.unlockMetaID));
        GameLogicUtils.TryToAddFistPayRewardToBag();
        VoManger.instance.Save();
    });

    private static void Unlock(int hero)
    {
        Current.Account.TryToUnlockCharactor(hero);
        ButtonEvents.Play(SoundManger.FX.GUI_award);
    }
}
