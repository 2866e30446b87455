using static System.FormattableString;

namespace KeepTheLamp;

/// <summary>Asks how many of a stack go into the chest, or into the bag as far as it can carry them.</summary>
public sealed class BagItemSwitchUI : BaseUI
{
    public ItemIcon icon;
    public Text lab;
    public Text nameTxt;
    public Text numlab;
    public Text weightlab;
    public Slider mslider;
    public Button addBtn;
    public Button reduceBtn;

    private SwitchItemCellRender.TYPE from;
    private ItemVo item;
    private ChestVo chestVo;
    private int most = 1;
    private int selectcount = 1;

    private static PlayerVo Player => VoManger.instance.playerVo;

    private bool IsIntoBag => from != SwitchItemCellRender.TYPE.BAG;

    public void SetInfo(ItemVo vo, ChestVo chest, int count, SwitchItemCellRender.TYPE type)
    {
        (item, chestVo, from) = (vo, chest, type);
        most = IsIntoBag ? Math.Clamp(Player.GetCanSwitchItemByVo(vo), 1, count) : count;
        icon.DisplayAsInventoryIcon(vo.metaID, count, vo.reformLv);
        nameTxt.text = ReformDataMgr.Instance.GetItemNameByReformLv(vo.metaID, vo.reformLv);
        lab.text = LanguageConfig.Instance.GetUIStr(IsIntoBag ? "NextCityTalkUI07" : "NextCityTalkUI06");
        weightlab.SceneObject.SetActive(IsIntoBag);
        mslider.max = count;
        Choose(1);
    }

    public void OnSaveClickHandle()
    {
        SwitchItemCellRender.AskToMove(from, item, chestVo, selectcount);
        Close();
    }

    protected override void AddUIEvent()
    {
        AddBtnEvent(addBtn, () => Choose(selectcount + 1));
        AddBtnEvent(reduceBtn, () => Choose(selectcount - 1));
        mslider.Changed = value => Choose((int)MathF.Round(value));
    }

    private void Choose(int count)
    {
        selectcount = Math.Clamp(count, 1, most);
        reduceBtn.interactable = selectcount > 1;
        addBtn.interactable = selectcount < most;
        numlab.text = Invariant($"{selectcount}");
        weightlab.text = WeightText.Of(Player.GetBagItemTotalWeight() + selectcount * item.meta!.weight, Player.property.maxWeight);
        mslider.SetSilently(selectcount);
    }
}
