namespace KeepTheLamp;

/// <summary>Base of the screens that ask how many of a stack to move.</summary>
public abstract class CountChooserUI : BaseUI
{
    public ItemIcon icon;
    public Text lab;
    public Text nameTxt;
    public Text numlab;
    public Text weightlab;
    public Slider mslider;
    public Button addBtn;
    public Button reduceBtn;

    private ItemVo offered;
    private int most = 1;
    private int chosen = 1;

    public void OnSaveClickHandle()
    {
        Move(offered, chosen);
        Close();
    }

    /// <param name="room">How many the other side has room for; null for any number.</param>
    protected void Offer(ItemVo vo, int count, bool isIntoBag, int? room)
    {
        offered = vo;
        most = Math.Clamp(room ?? count, 1, count);
        icon.DisplayAsInventoryIcon(vo.metaID, count, vo.reformLv);
        nameTxt.text = ReformDataMgr.Instance.GetItemNameByReformLv(vo.metaID, vo.reformLv);
        lab.text = LanguageConfig.Instance.GetUIStr(isIntoBag ? "NextCityTalkUI07" : "NextCityTalkUI06");
        weightlab.SceneObject.SetActive(room != null);
        mslider.max = count;
        Choose(1);
    }

    /// <summary>The text with the weight of the side that has a limit, after so many are added.</summary>
    protected abstract string WeightWith(int added);

    protected abstract void Move(ItemVo item, int count);

    protected override void AddUIEvent()
    {
        AddBtnEvent(addBtn, () => Choose(chosen + 1));
        AddBtnEvent(reduceBtn, () => Choose(chosen - 1));
        mslider.Changed = value => Choose((int)MathF.Round(value));
    }

    private void Choose(int count)
    {
        chosen = Math.Clamp(count, 1, most);
        reduceBtn.interactable = chosen > 1;
        addBtn.interactable = chosen < most;
        numlab.text = Invariant($"{chosen}");
        weightlab.text = WeightWith(chosen * offered.meta!.weight);
        mslider.SetSilently(chosen);
    }
}
