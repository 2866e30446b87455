namespace KeepTheLamp;

/// <summary>The offer of the shop that sells a hero.</summary>
public sealed class HeroOffer(MetaShopItem meta)
{
    public bool IsForCash => meta.buyType == MetaShopItem.BUY_TYPE_REAL_CASH;

    public static HeroOffer For(int hero) => new(MetaItemConfig.instance.shopList.First(
        row => row.unlockType == MetaShopItem.UNLOCK_TYPE_ACTOR && row.unlockMetaID == $"{hero}"));

    public string GetCharacterCostPrice() => meta.buyType switch
    {
        MetaShopItem.BUY_TYPE_REAL_CASH => CashPrice.Of(meta.ID),
        MetaShopItem.BUY_TYPE_DIAMOND => meta.diamondCostNum + QuillBoxFacade.I18N.GetText("Common_Diamond"),
        _ => meta.diamondCostNum + QuillBoxFacade.I18N.NameOf(GlobalConfig.COINS_META_ID),
    };

    public void AskToBuy()
    {
        var question = string.Format(QuillBoxFacade.I18N.GetText("Msg_ConfirmBuy_Actor"), GetCharacterCostPrice());
        QBDialogManger.Instance.Open<DiamondConfirmDialog>(dialog => dialog.OnShow(question, OnConfirmUnlockHero));
    }

    private void OnConfirmUnlockHero() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHOICE_HERO_UNLOCK_HERO, meta.ID);
}
