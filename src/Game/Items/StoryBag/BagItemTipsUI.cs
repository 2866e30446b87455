namespace KeepTheLamp;

/// <summary>The card of a thing in the story mode's bag, with the buttons to combine, use, sell, strengthen or take it apart.</summary>
public sealed class BagItemTipsUI : ItemCardUI
{
    /// <summary>The type of effect of items that are used at home, not in a fight.</summary>
    private const int UsedAtHome = 8;
    private const float MixSeconds = 2.5f;

    public SceneObject mixBtn;
    public SceneObject useBtn;
    public SceneObject strengthenBtn;
    public SceneObject sellBtn;
    public SceneObject resolveBtn;
    public Sparkle mixEffect;

    /// <summary>Stops fingers and keys during the animation.</summary>
    public SceneObject maskObj;

    private BagCombineItem made;

    public void SetItemId(int id, BagItemType bagItemType)
    {
        Show(id, bagItemType);
        var isPiece = Shown.Piece != null;
        var row = isPiece ? null : ItemConfig.Instance.GetItemInfoById(id);
        mixBtn.SetActive(row is { make: not 0 });
        useBtn.SetActive(row is { effect: [{ type: UsedAtHome }, ..] });
        sellBtn.SetActive(row is { price: > 0 } && !Shown.IsWorn);
        strengthenBtn.SetActive(isPiece);
        resolveBtn.SetActive(isPiece && !Shown.IsWorn);
        GuideMgr.Instance.RegisteOnly(GuideStep.OfMixBtn(id), mixBtn);
    }

    public void OnClickMix() => ServerDataMgr.Instance.RpgMixEquipReq(Shown.id);

    public void OnClickUse()
    {
        Close();
        ButtonEvents.Play(SoundManger.FX.Award);
        ServerDataMgr.Instance.RpgUseItemReq(Shown.id);
    }

    public void OnClickSell()
    {
        Close();
        UIMgr.Instance.Open<BagItemSellUI>().SetItemId(Shown.id, Shown.itemType);
    }

    public void OnClickStrengthen() => GoToEquipmentRoom(isBreakDown: false);

    public void OnClickResolve() => GoToEquipmentRoom(isBreakDown: true);

    /// <summary>Ends the animation and shows the made thing. Also called by a tap on the mask.</summary>
    public void ShowMade()
    {
        StopRoutines();
        Close();
        UIMgr.Instance.Open<GainItemsUI>().SetItemList(null, [made]);
    }

    protected override void OnActive()
    {
        base.OnActive();
        maskObj.SetActive(false);
        Listen(DelegateMgr.Instance.mixUpSuccess, OnMixUpRet);
    }

    private void GoToEquipmentRoom(bool isBreakDown)
    {
        Close();
        UIMgr.Instance.Open<EquipControlUI>().SetItemData(Shown.id, Shown.itemType, isBreakDown, needReselect: true);
    }

    private void OnMixUpRet(Pb.RpgMixEquipResponse answer)
    {
        made = new BagCombineItem(answer.Id, Tools.Instance.GetBagItemType(answer.Ntype), 1);
        maskObj.SetActive(true);
        mixEffect.Play(MixSeconds);
        After(MixSeconds, ShowMade);
    }
}
