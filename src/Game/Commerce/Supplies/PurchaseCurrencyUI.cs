using Pb;

namespace KeepTheLamp;

/// <summary>Energy or gold for diamonds. Each purchase of a day costs more; only energy runs out.</summary>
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

    /// <summary>Energy, then gold.</summary>
    public Picture[] goodsSprites;

    private short mOpenType;

    private static EnergyConfig Table => EnergyConfig.Instance;

    /// <param name="type"><see cref="EnergyConfig.Energy"/> or <see cref="EnergyConfig.Gold"/>.</param>
    public static void Open(short type) => UIMgr.Instance.OpenUI("PurchaseEnergyUI")!.GetComponent<PurchaseCurrencyUI>()!.SetOpenType(type);

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.BindPurchase(purchaseBtn, () => ServerDataMgr.Instance.OnRpgBuyEnergyRequest(mOpenType));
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
        mOpenType = type;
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
        if (mOpenType == EnergyConfig.Gold) ShowGold();
        else ShowEnergy();
        shine.Hide();
        shine.Pop();
        shine.Glow();
    }

    private void ShowGold()
    {
        ShowOffer("购买金币", "金币", Table.GetGoldAmount(CombatMgr.Instance.HightMapIndex), Table.GetGoldPrice(Current.Hero.buyCoinCount));
        tx_counter.text = "";
        tx_curEnergy.text = string.Format(Phrases.Say("当前金币:{0}"), Current.Hero.coin);
    }

    private void ShowEnergy()
    {
        var row = Table.GetEnergyTipsInfo()!;
        var left = Math.Max(0, row.Cost.Length - Current.Hero.buyEnergyCount);
        ShowOffer("购买体力", "体力", row.energy, left > 0 ? Table.GetPrice(Current.Hero.buyEnergyCount) : null);
        tx_counter.text = string.Format(Phrases.Say("今日剩余次数:{0}"), left);

        var isUsual = Current.Hero.energe > 0 && Current.Hero.energe <= row.StoreMax;
        var now = Phrases.Say(isUsual ? "当前体力:{0}/{1}" : "当前体力:<color=#9e1d16>{0}</color>/{1}");
        tx_curEnergy.text = string.Format(now, Current.Hero.energe, row.StoreMax);
    }

    /// <param name="price">None when no more is sold today.</param>
    private void ShowOffer(string title, string goods, int amount, int? price)
    {
        txt_title.text = Phrases.Say(title);
        goodsValue.text = Invariant($"<size=35>{amount}</size> {Phrases.Say(goods)}");
        tx_cost.text = price == null ? Phrases.Say("次数耗尽") : Invariant($"{price}");
        purchaseBtn.interactable = price != null;
    }
}
