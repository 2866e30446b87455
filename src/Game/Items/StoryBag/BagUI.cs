namespace KeepTheLamp;

/// <summary>The bag of the story mode, with a tab for everything and one for each kind of things.</summary>
public sealed class BagUI : BaseUI
{
    /// <summary>The kinds of things on the tabs after the first.</summary>
    private static readonly BagItemType[] kinds = [BagItemType.Equip, BagItemType.Weapon, BagItemType.Item, BagItemType.Chip];

    private static readonly BagItemType[] mixedOrder = [BagItemType.Weapon, BagItemType.Equip, BagItemType.Chip, BagItemType.Item];

    public ListControlView tabs;
    public BagListView listView;
    public SceneObject chipsRedTip;

    private static IEnumerable<BagShowItem> Everything =>
        mixedOrder.SelectMany(BagMgr.Instance.Listed).OrderByDescending(one => (one.IsWorn, one.IsWorthMaking, one.IsComposable));

    protected override void OnCreate()
    {
        base.OnCreate();
        listView.Tapped = entry => UIMgr.Instance.Open<BagItemTipsUI>().SetItemId(entry.id, entry.itemType);
        listView.GuideStepOf = GuideStep.InBag;
        tabs.Tapped = () =>
        {
            listView.ToStart();
            UpdateView();
        };
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.updateBagItem, UpdateView);
        UpdateView();
    }

    private void UpdateView()
    {
        listView.Show(tabs.Chosen == 0 ? Everything : BagMgr.Instance.Listed(kinds[tabs.Chosen - 1]));
        chipsRedTip.SetActive(BagMgr.Instance.Listed(BagItemType.Chip).Any(chip => chip.IsWorthMaking));
    }
}
