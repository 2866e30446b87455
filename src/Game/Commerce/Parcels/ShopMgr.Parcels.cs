namespace KeepTheLamp;

// A parcel costs vouchers. Missing ones can be bought at once.
public sealed partial class ShopMgr
{
    private const int OneSlipPack = 1;
    private const int TenSlipsPack = 2;

    /// <summary>The number of free parcels that are left today.</summary>
    public int FreeCard { get; set; }

    /// <summary>How many parcels are opened as soon as the vouchers are bought.</summary>
    public int WaitForCard { get; set; }

    public static bool BuysSlipsUnasked
    {
        get => Preferences.GetInt(GlobalConfig.AutoBuyCard) == 1;
        set => Preferences.Set(GlobalConfig.AutoBuyCard, value ? 1 : 0);
    }

    private static DrawInfo Rules => Table.GetDrawInfo()!;

    private static int Slips => BagMgr.Instance.GetOwnedCount(Rules.tickets);

    /// <summary>The text with the number of vouchers in the bag and the number that is needed.</summary>
    public static string SlipsText(int count) =>
        Invariant($" (<color={(Slips < Rules.PriceOf(count) ? "red" : "#54ce16")}>{Slips}</color>/{Rules.PriceOf(count)})");

    /// <param name="count">One or ten.</param>
    public void Draw(int count)
    {
        if ((count == 1 && FreeCard > 0) || Slips >= Rules.PriceOf(count)) ServerDataMgr.Instance.CardRequest(Rules.tickets, count);
        else if (BuysSlipsUnasked) BuySlipsAndDraw(count);
        else SetAutoBuyTip(count);
    }

    public void BuySlipsAndDraw(int count)
    {
        if (ServerDataMgr.Instance.ShopBuyRequest(PackFor(count), Packs)) WaitForCard = count;
    }

    public void CheckCard()
    {
        if (WaitForCard != 0) ServerDataMgr.Instance.CardRequest(Rules.tickets, WaitForCard);
        WaitForCard = 0;
    }

    private static int PackFor(int count) => count == 1 ? OneSlipPack : TenSlipsPack;

    private void SetAutoBuyTip(int count)
    {
        var question = new NewTipData();
        question.SetContent(QuillBoxFacade.I18N.GetText("ShopCardUI_BuySlips"));
        var always = false;
        question.SetLeftBtn(QuillBoxFacade.I18N.GetText("NewTipUI_Yes"), () =>
        {
            BuysSlipsUnasked = always;
            BuySlipsAndDraw(count);
        });
        question.SetRightBtn(QuillBoxFacade.I18N.GetText("NewTipUI_No"), null);
        question.SetToggle(QuillBoxFacade.I18N.GetText("ShopCardUI_AlwaysBuy"), isOn => always = isOn, isOn: false);
        question.SetShowItem(NewTipData.ItemCost);

        var (tip, pack) = (UIMgr.Instance.Open<NewTipUI>(), Table.GetShop4ItemById(PackFor(count))!);
        tip.GenerateTip(question);
        tip.SetItem1Param(Invariant($"{pack.price}"), string.Format(QuillBoxFacade.I18N.GetText("NewTipUI_For"), count));
    }
}
