namespace KeepTheLamp;

/// <summary>
/// The bag dialog of the survival game: the hero with his ten slots, and the bag. A tap on a slot shows what fits it instead of the bag.
/// </summary>
public sealed class PlayerBagDialog : QBDialogBasic
{
    private const float StageHeight = 3.3f;
    private static readonly Vector2 stagePlace = new(-1500, 0);

    public Text bagWeightNumTF;
    public Image bagWeightBar;
    public Transform inventoryPanel;
    public SceneObject inventoryPanelListContentRoot;
    public ObjectTemplate PREFAB_BAG_LIST_CELL_RENDER;
    public Transform changeWearPanel;
    public Text wearPanelTitle;
    public SceneObject wearPanelListContentRoot;
    public SceneObject wearItemListNoFitDesc;
    public ObjectTemplate PREFAB_WEAR_ITEM_CELL_RENDER;

    /// <summary>The place of the hidden panel.</summary>
    public Transform phPanelHide;

    /// <summary>The frame around the tapped slot.</summary>
    public SceneObject selectFrameCover;

    public SceneObject statusTipsObj;
    public Text playerStatusTipsTF;
    public ItemDisplayIcon skillIcon;
    public Image roleImg;
    public Text heroName;
    public Text playerName;
    public SceneObject changeNameBtn;
    public SceneObject changeRoleBtn;

    private PlayerBagDialogAnimationHelper panels;
    private PlayerBagSwithWearPanelCp wearPanel;
    private WeaponEffectReveal roleReveal;

    public override void Initialize()
    {
        panels = new PlayerBagDialogAnimationHelper(inventoryPanel, changeWearPanel, phPanelHide);
        wearPanel = new PlayerBagSwithWearPanelCp(PREFAB_WEAR_ITEM_CELL_RENDER, wearPanelListContentRoot, wearItemListNoFitDesc);
        roleReveal = WeaponEffectReveal.Create(stagePlace, roleImg, StageHeight);
        RefreshRevealCharactor(Current.Run.playerCharacterType);
        roleReveal.SceneObject.SetActive(false);
        AddSubComponent(new PlayerBagListCp { CellRenderPrefab = PREFAB_BAG_LIST_CELL_RENDER, listRootGo = inventoryPanelListContentRoot });
        AddSubComponent(wearPanel);
        AddSubComponent(new BagWeightTFCp(bagWeightNumTF, bagWeightBar));
        AddSubComponent(new PlayerHealthTipsCp(playerStatusTipsTF, statusTipsObj));
        foreach (var slot in SceneObject.GetComponentsBelow<PlayerWearItem>())
            AddBtnEvent(slot.SceneObject, () => OnClickWearItemIcon(slot));
    }

    public override void OnShow()
    {
        panels.ShowInventory();
        selectFrameCover.SetActive(false);
        roleReveal.SceneObject.SetActive(true);
        RefreshRevealCharactor(Current.Run.playerCharacterType);
        RefreshPlayerName();
        skillIcon.Refresh(Current.Account.choiceSkillMetaID);
        changeRoleBtn.SetActive(GlobalConfig.IsSurvival && Tools.Instance.CheckIsSafeHouseScene());
    }

    public override void OnHide() => roleReveal.SceneObject.SetActive(false);

    public void OnClickWearItemIcon(PlayerWearItem slot)
    {
        if (!selectFrameCover.IsActiveSelf) panels.SwithToWearPanel();
        selectFrameCover.SetActive(true);
        selectFrameCover.Transform.Position = slot.Transform.Position;
        wearPanelTitle.text = QuillBoxFacade.I18N.GetText(Invariant($"BagDialog_Slot{(int)slot.weraType}"));
        wearPanel.RefreshWearableItemList(slot);
    }

    public void OnClickCloseChangeWearPanel()
    {
        panels.SwitchToInventoryPanel();
        selectFrameCover.SetActive(false);
    }

    public void OnClickChangeName() => UIMgr.Instance.Open<ChangeNameUI>();

    public void OnClickChangeRole() => UIMgr.Instance.Open<ChangeRoleUI>();

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE), RefreshRevealEquip);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE), RefreshRevealPose);
        Listen(DelegateMgr.Instance.updateOldWeaponInfo, RefreshRevealWeapon);
        Listen(DelegateMgr.Instance.changeRole, RefreshRevealCharactor);
        Listen(DelegateMgr.Instance.onNameChange, RefreshPlayerName);
    }

    protected override void OnDestroy()
    {
        if (roleReveal != null) roleReveal.SceneObject.Destroy();
    }

    private void RefreshRevealCharactor(int hero)
    {
        heroName.text = Heroes.NameOf(hero);
        roleReveal.SetShowMod(hero);
        RefreshRevealPose();
        RefreshRevealEquip();
        RefreshRevealWeapon();
    }

    private void RefreshRevealPose() =>
        roleReveal.SetIdelState(GameVariable.InWeakPercent >= (float)Current.Vitals.currentBlood / Current.Vitals.maxBlood);

    private void RefreshRevealEquip()
    {
        var worn = Current.Player.equipmentList;
        roleReveal.SetCloth(worn[PlayerVo.HatSlot]?.metaID, worn[PlayerVo.ClothesSlot]?.metaID, worn[PlayerVo.BagSlot]?.metaID);
    }

    private void RefreshRevealWeapon() =>
        roleReveal.SetWeaponOld(Current.Player.WeaponInHand?.metaID, Current.Player.WeaponInHand?.reformLv ?? 0);

    private void RefreshPlayerName()
    {
        playerName.text = Current.Hero.playerName;
        changeNameBtn.SetActive(playerName.text != "");
    }
}
