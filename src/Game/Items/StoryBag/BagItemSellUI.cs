namespace KeepTheLamp;

/// <summary>Asks how many of an item or a chip are to be sold.</summary>
public sealed class BagItemSellUI : BaseUI
{
    public Text title;
    public ItemView equipView;
    public Text countText;
    public Text priceText;
    public Button lessBtn;
    public Button moreBtn;

    private int id;
    private int count;

    public void SetItemId(int itemId, BagItemType bagItemType)
    {
        id = itemId;
        title.text = StoryItem.Of(id, bagItemType).Name;
        equipView.SetItemId(id, bagItemType, showBagCount: true);
        SetCount(1);
    }

    public void OnClickSell()
    {
        // The button that opens this screen is at the same place, and the second half of a double click must not sell anything.
        if (isAnimating) return;

        Close();
        ButtonEvents.Play(SoundManger.FX.Sell);
        ServerDataMgr.Instance.RpgSellItemReq(id, count);
    }

    protected override void AddUIEvent()
    {
        AddBtnEvent(lessBtn, () => SetCount(count - 1));
        AddBtnEvent(moreBtn, () => SetCount(count + 1));
    }

    private void SetCount(int wanted)
    {
        var owned = BagMgr.Instance.GetOwnedCount(id);
        count = Math.Max(1, Math.Min(wanted, owned));
        (lessBtn.interactable, moreBtn.interactable) = (count > 1, count < owned);
        countText.text = Invariant($"{count}");
        priceText.text = Invariant($"{ItemConfig.Instance.GetItemInfoById(id)!.price * count}");
    }
}
