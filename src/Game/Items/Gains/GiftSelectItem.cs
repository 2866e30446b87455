namespace KeepTheLamp;

/// <summary>One of the things that can be chosen from a gift, with the button that takes it.</summary>
public sealed class GiftSelectItem : TaskAwardItem
{
    private ItemVo gift;
    private int giftCount;
    private MetaCombineInfo offer;

    public void Offer(ItemVo from, int giftsUsed, MetaCombineInfo item)
    {
        (gift, giftCount, offer) = (from, giftsUsed, item);
        SetOldModId(item.metaID, item.num, 0);
    }

    public void OnSelectItemHandle()
    {
        Current.Player.SubItemVoNumInBag(gift, giftCount);
        PlayerVoHanlder.GainItemListShowUI(offer.metaID, offer.num * giftCount);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CLOSE_GIFTSELETUI);
    }
}
