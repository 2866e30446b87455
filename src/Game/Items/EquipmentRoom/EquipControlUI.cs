namespace KeepTheLamp;

/// <summary>The equipment room: weapons and clothes are strengthened here, or taken apart.</summary>
public sealed class EquipControlUI : BaseUI
{
    private const int WeaponTab = 0, ClothesTab = 1, BreakDownTab = 2;
    private const float DoubleClickSeconds = 0.35f;

    public ListControlView listControl;
    public BagListView listView;
    public Text titleName;
    public Text level;
    public Text itemType;
    public EquipView equipView;
    public AttributeList attributeList;
    public EquipCosts costs;
    public Sparkle effect;
    public Text btnText;
    public SceneObject starBtn;
    /// <summary>The parts about the chosen piece, which are hidden when the page is empty.</summary>
    public SceneObject[] aboutPiece = [];

    public SceneObject weaponsRedTip, clothesRedTip, starRedTip, strengthenRedTip;

    private BagShowItem selected;
    private bool isBreakDown;

    /// <summary>Ignores the second half of a double click, which would take the next piece apart.</summary>
    private bool wasJustPressed;

    private static BagMgr Bag => BagMgr.Instance;

    private static StrengthenMgr Checks => StrengthenMgr.Instance;

    /// <summary>Opens the equipment room. Without any weapons or clothes, the player is told so instead.</summary>
    /// <param name="clothesFirst">Whether it opens on a garment if both a weapon and a garment can be improved.</param>
    public static void OpenOrTell(bool clothesFirst = false)
    {
        if (!Bag.Pieces.Any())
        {
            TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("EquipControlUI_Nothing"));
            return;
        }
        UIMgr.Instance.Open<EquipControlUI>();
        if (clothesFirst) SelectFirst(EntriesOf(ClothesTab).Where(CanImprove), toBreakDown: false);
    }

    /// <param name="needReselect">Whether the list has to scroll to the piece, because it was chosen on another screen.</param>
    public void SetItemData(int id, BagItemType bagItemType, bool toBreakDown, bool needReselect)
    {
        (selected, isBreakDown) = (new BagShowItem(id, bagItemType), toBreakDown);
        listControl.ChangeTag(isBreakDown ? BreakDownTab : bagItemType == BagItemType.Weapon ? WeaponTab : ClothesTab);
        UpdateView();
        if (needReselect) listView.MoveTo(selected);
    }

    public void OnClickAction()
    {
        if (wasJustPressed || selected.Piece is not { } piece) return;

        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        wasJustPressed = true;
        After(DoubleClickSeconds, () => wasJustPressed = false);
        if (isBreakDown) AskToTakeApart(piece);
        else ServerDataMgr.Instance.RpgAddIntensifyEquipReq(piece.id, piece.Kind);
    }

    public void OnClickStar() => UIMgr.Instance.Open<EquipStarUpUI>().SetItemData(selected.id, selected.itemType);

    protected override void OnCreate()
    {
        base.OnCreate();
        listControl.Tapped = OnTapTab;
        listView.Tapped = entry => Pick(entry, listControl.Chosen == BreakDownTab);
        listView.GuideStepOf = GuideStep.InEquipmentRoom;
        listView.Filled = (entry, cell) =>
        {
            cell.SetSelect(entry == selected);
            if (CanImprove(entry)) cell.SetRedTip();
        };
    }

    protected override void OnActive()
    {
        base.OnActive();
        var events = DelegateMgr.Instance;
        Listen(events.changeEquipControlItem, SetItemData);
        Listen(events.strengthSuccess, OnStrengthened);
        Listen(events.starUpSuccess, UpdateView);
        Listen(events.resolveEquipSuccess, OnTakenApart);
        Listen(events.LoginFinishListener, UpdateView);
        wasJustPressed = false;
        SelectFirst(Bag.Pieces, toBreakDown: false);
    }

    private static void AskToTakeApart(BagEquipBase piece) => UIMgr.Instance.OpenTips(
        string.Format(QuillBoxFacade.I18N.GetText("EquipControlUI_AskToTakeApart"), StoryItem.Of(piece.id, piece.Kind).Name),
        () => ServerDataMgr.Instance.RpgResolveEquipReq(piece.id, piece.Kind));

    /// <summary>The entries of a tab. On the one for taking apart, the least valuable come first.</summary>
    private static IEnumerable<BagShowItem> EntriesOf(int tab) =>
        tab == BreakDownTab ? Bag.Pieces.Where(entry => !entry.IsWorn).Reverse() : Bag.Listed(tab == WeaponTab ? BagItemType.Weapon : BagItemType.Equip);

    private static bool CanImprove(BagShowItem entry) =>
        entry.IsWorn && (Checks.CheckEquipStrengAble(entry.id, entry.itemType) || Checks.CheckEquipUpStarAble(entry.id, entry.itemType));

    private static void Pick(BagShowItem entry, bool toBreakDown, bool needReselect = false) =>
        DelegateMgr.Instance.changeEquipControlItem.Send(entry.id, entry.itemType, toBreakDown, needReselect);

    /// <summary>
    /// Orders the entries by how much it helps to improve them. First comes the worn weapon of the highest quality, since only the best weapon
    /// counts as strength, and a new one soon is. Of the clothes it is the one that was strengthened least, since its next step is the cheapest.
    /// </summary>
    private static (bool CanImprove, bool IsWorn, int Quality, int Gain) GainOf(BagShowItem entry)
    {
        var (quality, gain) = entry.Piece is BagWeapon weapon ? (weapon.Quality, weapon.fight) : (0, -entry.Piece!.intensify);
        return (CanImprove(entry), entry.IsWorn, quality, gain);
    }

    /// <summary>Selects what helps most, and to take something apart the first of all.</summary>
    private static bool SelectFirst(IEnumerable<BagShowItem> entries, bool toBreakDown)
    {
        if ((toBreakDown ? entries : entries.OrderByDescending(GainOf)).ToList() is not [var first, ..]) return false;

        Pick(first, toBreakDown, needReselect: true);
        return true;
    }

    private void OnTapTab()
    {
        var (entries, toBreakDown) = (EntriesOf(listControl.Chosen).ToList(), listControl.Chosen == BreakDownTab);
        listView.ToStart();
        if ((entries.Contains(selected) && toBreakDown == isBreakDown) || SelectFirst(entries, toBreakDown)) UpdateView();
        else ShowNothing();
    }

    private void ShowNothing()
    {
        selected = default;
        UpdateView();
    }

    private void OnStrengthened()
    {
        ButtonEvents.Play(SoundManger.FX.QiangHua);
        effect.Play();
        UpdateView();
    }

    private void OnTakenApart()
    {
        ButtonEvents.Play(SoundManger.FX.FenJie);
        if (!SelectFirst(EntriesOf(BreakDownTab), toBreakDown: true)) Close();
    }

    private void UpdateView()
    {
        listView.Show(EntriesOf(listControl.Chosen));
        weaponsRedTip.SetActive(EntriesOf(WeaponTab).Any(CanImprove));
        clothesRedTip.SetActive(EntriesOf(ClothesTab).Any(CanImprove));
        foreach (var part in aboutPiece) part.SetActive(selected.Piece != null);
        if (selected.Piece is not { } piece) return;

        ShowPiece(piece);
        if (isBreakDown) costs.ShowRefund(piece);
        else costs.ShowPrice(piece);

        btnText.text = isBreakDown ? QuillBoxFacade.I18N.GetText("EquipControlUI_TakeApart") : piece.IsMaxIntensify ? "Max" : QuillBoxFacade.I18N.GetText("EquipControlUI_Strengthen");
        starBtn.SetActive(!piece.IsMaxStar);
        starRedTip.SetActive(!isBreakDown && Checks.CheckEquipUpStarAble(piece.id, piece.Kind));
        strengthenRedTip.SetActive(!isBreakDown && Checks.CheckEquipStrengAble(piece.id, piece.Kind));
    }

    private void ShowPiece(BagEquipBase piece)
    {
        equipView.SetItemId(piece.id, piece.Kind, showBagCount: false);
        attributeList.SetShowUpgrade(!piece.IsMaxIntensify && !isBreakDown);
        attributeList.SetId(piece.id, piece.Kind, AttributeOpenType.Bag);
        titleName.text = StoryItem.Of(piece.id, piece.Kind).Name;
        level.text = string.Format(QuillBoxFacade.I18N.GetText("EquipControlUI_Level"), piece.intensify);
        itemType.text = piece is BagWeapon weapon ? GameConst.WeaponTypeDes[weapon.config!.Type] : GameConst.EquipTypeDes[(int)piece.Slot];
    }
}
