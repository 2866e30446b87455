namespace KeepTheLamp;

/// <summary>The screen that raises the house to its next level, with the price.</summary>
public sealed class HouseBuildUI : BaseUI
{
    public Image iconImg;
    public Text nameTxt;
    public Text descTxt;
    public Text lvTxt;
    public HousePrice price;
    public Button upgradeBtn;
    public Button closeBtn;

    protected override void AddUIEvent()
    {
        AddBtnEvent(upgradeBtn, OnClickUpgrade);
        AddBtnEvent(closeBtn, Close);
    }

    protected override void OnActive()
    {
        base.OnActive();
        RefreshUI();
        Listen(DelegateMgr.Instance.onBuyPrestigeItem, RefreshUI);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE), RefreshUI);
    }

    private void RefreshUI()
    {
        var next = DefendConfig.Instance.GetSafeZoneInfo(PrestigeItemMgr.Instance.HouseLevel + 1);
        upgradeBtn.interactable = next != null && HousePrice.CanPay(next);
        if (next == null) return;

        iconImg.picture = Resources.Load<Picture>($"Img/Cannon/H_{next.house}");
        nameTxt.text = next.name;
        descTxt.text = LanguageConfig.Instance.GetUIStr(next.house_Des);
        lvTxt.text = $"Lv.{next.level}";
        price.Show(next);
    }

    private void OnClickUpgrade()
    {
        Close();
        // Asked again here, since the clock goes on while the screen is open.
        if (!Home.RefusesWork())
            PrestigeItemMgr.Instance.WorkShopUpgradeReq(GameConst.SaveHouseName, isBreakOrFix: false, PrestigeItemMgr.Whole);
    }
}
