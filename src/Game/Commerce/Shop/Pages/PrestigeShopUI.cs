namespace KeepTheLamp;

/// <summary>The shop of the survival game: four pages of cards, and a panel with the details of the chosen one.</summary>
public sealed class PrestigeShopUI : BaseUI
{
    /// <summary>The shortest time between two purchases, so that a double click buys only once.</summary>
    private const float SecondsBetweenPurchases = 0.5f;

    public Text prestigeTxt;
    public Text coinsTxt;
    public Text diamondTxt;
    public Text noteTxt;
    public ShopDetailPanel detail;

    // One of each for every page
    public Toggle[] tags = [];
    public ObjectTemplate[] itemTemplate = [];
    public ScrollView[] scrollls = [];

    private readonly Dictionary<ShopItemType, List<PrestigeShopItem>> pages = [];
    private PrestigeShopItem? selectItem;
    private double nextPurchaseTime;

    /// <param name="selectItemID">The chosen card. If it is empty or not on the page, the first one is chosen.</param>
    public static void Open(ShopItemType page, string selectItemID = "") =>
        UIMgr.Instance.Open<PrestigeShopUI>().SwitchPage(page, selectItemID);

    public void SwitchPage(ShopItemType page, string selectItemID = "")
    {
        foreach (var (index, scroll) in scrollls.Index()) scroll.SceneObject.SetActive(index == (int)page);
        foreach (var (index, tag) in tags.Index()) tag.SetSilently(index == (int)page);
        noteTxt.text = QuillBoxFacade.I18N.GetText($"PrestigeShopUI_Note{(int)page}");
        GetnerateScrollByPageID(page);
        Refresh();

        var cards = Arranged(page);
        Select(cards.Where(card => card.shopItemID == selectItemID).Concat(cards).FirstOrDefault());
        StartRoutine(RollToItem(scrollls[(int)page]));
    }

    public void OnClickBuy()
    {
        if (selectItem == null || Time.RealNow < nextPurchaseTime) return;

        nextPurchaseTime = Time.RealNow + SecondsBetweenPurchases;
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        selectItem.OnClickBuyBtn(detail.Count);
    }

    protected override void AddUIEvent()
    {
        foreach (var (index, tag) in tags.Index())
        {
            tag.Changed = isOn =>
            {
                if (!isOn) return;
                ButtonEvents.Play(SoundManger.FX.GUI_Click);
                SwitchPage((ShopItemType)index);
            };
        }
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.onBuyPrestigeItem, Refresh);
        Listen(DelegateMgr.Instance.LoginFinishListener, Refresh);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.SHOP_DIALOG_REFRESH_UI), Refresh);
    }

    private static IEnumerable<string> IdsOn(ShopItemType page) => page == ShopItemType.Prestige
        ? DropConfig.Instance.prestige.Select(goods => goods.ID)
        : MetaItemConfig.instance.shopList.Where(offer => offer.Page == page).Select(offer => offer.ID);

    private static void ShowBalance(Text label, int amount)
    {
        if (label.text != "" && label.text != $"{amount}") HudMotion.Pop(label.Transform);
        label.text = $"{amount}";
    }

    private void GetnerateScrollByPageID(ShopItemType page)
    {
        // Asked each time, since the limits of a new day may have begun.
        if (page == ShopItemType.Prestige) ServerDataMgr.Instance.OnRpgGetPrestigeItem(isAddToBag: true);
        if (!pages.ContainsKey(page)) pages[page] = [.. IdsOn(page).Select(id => AddCard(page, id))];
    }

    private PrestigeShopItem AddCard(ShopItemType page, string id)
    {
        var card = itemTemplate[(int)page].Copy<PrestigeShopItem>(scrollls[(int)page].content.SceneObject);
        card.SetId(id);
        card.SetClickAction(() => Select(card));
        return card;
    }

    /// <summary>The cards of a page in their order. Sold-out ones come last, except for blueprints.</summary>
    private List<PrestigeShopItem> Arranged(ShopItemType page) =>
        [.. pages[page].OrderBy(card => page != ShopItemType.TuZhi && card.IsSoldOut)];

    private void Select(PrestigeShopItem? card)
    {
        if (selectItem != null) selectItem.SetSelect(false);
        selectItem = card;
        detail.SceneObject.SetActive(card != null);
        if (card == null) return;

        card.SetSelect(true);
        card.ShowIn(detail);
        HudMotion.Pop(detail.picture.Transform);
    }

    private void Refresh()
    {
        ShowBalance(prestigeTxt, Current.Hero.prestigeCoin);
        ShowBalance(coinsTxt, Current.Account.coins);
        ShowBalance(diamondTxt, Current.Account.diamond);
        foreach (var card in pages.Keys.SelectMany(Arranged))
        {
            card.Refresh();
            card.SceneObject.MoveToLastSibling();
        }
        if (selectItem != null) selectItem.ShowIn(detail);
    }

    private IEnumerator<Wait> RollToItem(ScrollView scroll)
    {
        scroll.ToStart();

        // In the next frame, when the cards have their places.
        yield return Wait.NextFrame;
        if (selectItem == null || !scroll.IsActive) yield break;

        var card = selectItem.SceneObject.Rect;
        var hidden = Math.Max(0, scroll.content.Size.Y - scroll.SceneObject.Rect.Size.Y);
        var offset = Math.Clamp(-card.LocalPosition.Y - card.Size.Y / 2, 0, hidden);
        scroll.content.AnchoredPosition = scroll.content.AnchoredPosition with { Y = offset };
    }
}
