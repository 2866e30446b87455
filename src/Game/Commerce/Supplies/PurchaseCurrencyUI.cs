using Pb;

namespace KeepTheLamp;

/// <summary>Sells energy or gold for diamonds. The price rises with each purchase of a day. Only energy has a daily limit.</summary>
public sealed class PurchaseCurrencyUI : BaseUI
{
    public Button purchaseBtn;
    public Text txt_title;
    public Text goodsValue;
    public Text tx_counter;
    public Text tx_curEnergy;
    public Text tx_cost;
    public Image goodsImage;
    public RewardShine shine;

    /// <summary>The pictures of energy and gold.</summary>
    public Picture[] goodsSprites;

    private short currency;

    private static EnergyConfig Table => EnergyConfig.Instance;

    /// <param name="type"><see cref="EnergyConfig.Energy"/> or <see cref="EnergyConfig.Gold"/>.</param>
    public static void Open(short type) => UIMgr.Instance.OpenUI("PurchaseEnergyUI")!.GetComponent<PurchaseCurrencyUI>()!.SetOpenType(type);

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.BindPurchase(purchaseBtn, () => ServerDataMgr.Instance.OnRpgBuyEnergyRequest(currency));
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.onBuyEnergyRefresh, OnBuyEnegyRet);
        Listen(DelegateMgr.Instance.shopDialogRefresh, UpdateUI);
        ShopMgr.Instance.CheckDay();
    }

    private void SetOpenType(short type)
    {
        currency = type;
        goodsImage.picture = goodsSprites[type - 1];
        UpdateUI();
    }

    private void OnBuyEnegyRet(RpgBuyEnergyResponse data)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_award);
        UpdateUI();
    }

    private void UpdateUI()
    {
        if (currency == EnergyConfig.Gold) ShowGold();
        else ShowEnergy();
        shine.Hide();
        shine.Pop();
        shine.Glow();
    }

    private void ShowGold()
    {
        ShowOffer("PurchaseEnergyUI_BuyGold", "Common_Gold", Table.GetGoldAmount(CombatMgr.Instance.HightMapIndex), Table.GetGoldPrice(Current.Hero.buyCoinCount));
        tx_counter.text = GetsDearer(Table.GetGoldPrice(0));
        tx_curEnergy.text = string.Format(QuillBoxFacade.I18N.GetText("PurchaseEnergyUI_GoldNow"), Current.Hero.coin);
    }

    private void ShowEnergy()
    {
        var row = Table.GetEnergyTipsInfo()!;
        var left = Math.Max(0, row.Cost.Length - Current.Hero.buyEnergyCount);
        ShowOffer("PurchaseEnergyUI_BuyEnergy", "PurchaseEnergyUI_Energy", row.energy, left > 0 ? Table.GetPrice(Current.Hero.buyEnergyCount) : null);
        tx_counter.text = string.Format(QuillBoxFacade.I18N.GetText("PurchaseEnergyUI_LeftToday"), left)
            + "\n" + string.Format(QuillBoxFacade.I18N.GetText("PurchaseEnergyUI_ComesBack"), row.RecInterval / 60)
            + "\n" + GetsDearer(Table.GetPrice(0));

        var isUsual = Current.Hero.energe > 0 && Current.Hero.energe <= row.StoreMax;
        var now = QuillBoxFacade.I18N.GetText(isUsual ? "PurchaseEnergyUI_EnergyNow" : "PurchaseEnergyUI_EnergyUnusual");
        tx_curEnergy.text = string.Format(now, Current.Hero.energe, row.StoreMax);
    }

    private static string GetsDearer(int firstPrice) => string.Format(QuillBoxFacade.I18N.GetText("PurchaseEnergyUI_GetsDearer"), firstPrice);

    /// <param name="price">The price; null when no more is sold today.</param>
    private void ShowOffer(string title, string goods, int amount, int? price)
    {
        txt_title.text = QuillBoxFacade.I18N.GetText(title);
        goodsValue.text = Invariant($"<size=35>{amount}</size> {QuillBoxFacade.I18N.GetText(goods)}");
        tx_cost.text = price == null ? QuillBoxFacade.I18N.GetText("PurchaseEnergyUI_SoldOut") : Invariant($"{price}");
        purchaseBtn.interactable = price != null;
    }
}
