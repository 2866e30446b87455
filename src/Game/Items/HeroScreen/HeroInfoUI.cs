namespace KeepTheLamp;

/// <summary>The hero screen of the story mode: the hero with his slots, and the things that fit them.</summary>
public sealed class HeroInfoUI : BaseUI
{
    private static readonly BagItemType[] tabKinds = [BagItemType.Equip, BagItemType.Weapon, BagItemType.Item];

    private const float LowerMargin = 28;
    private const float AboveGoBtn = 108;

    public HeroValues values;
    public HeroMirror mirror;
    public EquipAddView[] equipViews = [];
    public EquipAddView[] weapons = [];
    public EquipAddView[] props = [];
    public ListControlView tabs;
    public BagListView listView;
    public EquipListView equipListView;
    public SceneObject goBtn;

    /// <summary>The chosen kind of slot, whose garments come first in the list.</summary>
    private EquipType curType = EquipType.None;

    private static HeroMgr Hero => HeroMgr.Instance;

    /// <summary>
    /// Shows or hides the button that leads to the fight. It is shown to a player who comes from the screen that prepares a fight.
    /// </summary>
    public void SetShowGoBtn(bool isShown)
    {
        goBtn.SetActive(isShown);
        foreach (var list in new[] { listView.SceneObject.Rect, equipListView.SceneObject.Rect })
            list.OffsetMin = list.OffsetMin with { Y = isShown ? AboveGoBtn : LowerMargin };
    }

    /// <summary>Whether all slots of a kind are full. Then the player is told.</summary>
    public static bool IsFull(EquipType type)
    {
        if (Hero.HasRoomFor(type)) return false;

        TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("HeroInfoUI_Full"));
        return true;
    }

    public void OnClickGo() => SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var slot in equipViews.Concat(weapons).Concat(props)) slot.ChangeEquip = ChangeEquip;
        listView.Tapped = OnTapEntry;
        listView.GuideStepOf = GuideStep.BesideHero;
        tabs.Tapped = () => ShowList(EquipType.None);
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.changeHeroEquip, UpdateEquip);
        Listen(DelegateMgr.Instance.LoginFinishListener, UpdateView);
        equipListView.Close();
        curType = EquipType.None;
        UpdateView();
        mirror.Show();
    }

    private void UpdateEquip(EquipType changed)
    {
        if (BagMgr.KindOf(changed) == BagItemType.Equip) curType = changed;
        UpdateSlots(celebrates: true);
        UpdateView();
        mirror.Show();
    }

    private void UpdateView()
    {
        UpdateSlots(celebrates: false);
        values.UpdateAttView();
        UpdateList();
    }

    private void UpdateSlots(bool celebrates)
    {
        foreach (var slot in equipViews)
            slot.SetEquip(Hero.GetEquipList().GetValueOrDefault(slot.equipType)?.id ?? BagMgr.EmptySlot, isLocked: false, celebrates);
        FillRow(weapons, Hero.GetWeaponList().Keys, celebrates);
        FillRow(props, Hero.GetItemList().Keys, celebrates);
    }

    /// <summary>Fills a row of slots. Things that are still worn stay in their slots.</summary>
    private static void FillRow(EquipAddView[] row, ICollection<int> worn, bool celebrates)
    {
        var newcomers = new Queue<int>(worn.Except(row.Select(slot => slot.CurId)));
        foreach (var (index, slot) in row.Index())
        {
            var id = worn.Contains(slot.CurId) ? slot.CurId : newcomers.TryDequeue(out var next) ? next : BagMgr.EmptySlot;
            slot.SetEquip(id, isLocked: index >= Hero.OpenSlots(slot.equipType), celebrates);
        }
    }

    private void ChangeEquip(int equipId, EquipType equipType)
    {
        if (equipId != BagMgr.EmptySlot)
        {
            equipListView.SetEquipType(equipId, equipType);
            return;
        }
        equipListView.Close();
        tabs.ChangeTag(Array.IndexOf(tabKinds, BagMgr.KindOf(equipType)));
        ShowList(equipType);
    }

    private void ShowList(EquipType first)
    {
        curType = first;
        listView.ToStart();
        UpdateList();
    }

    private void UpdateList()
    {
        var kind = tabKinds[tabs.Chosen];
        var ids = kind == BagItemType.Item ? BagMgr.Instance.Fitting(EquipType.Item) : BagMgr.Instance.GetItemListByItemType(kind);
        listView.Show(ids.Select(id => new BagShowItem(id, kind)).OrderByDescending(entry => entry.Piece?.Slot == curType));
    }

    private static void OnTapEntry(BagShowItem entry)
    {
        if (entry.IsWorn) return;

        if (entry.Piece != null) UIMgr.Instance.Open<EquipInfoUI>().SetItemId(entry.id, entry.itemType);
        else UIMgr.Instance.Open<EquipItemInfoUI>().SetItemId(entry.id);
    }
}
