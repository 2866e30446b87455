namespace KeepTheLamp;

/// <summary>The screen that rebuilds a weapon, with the new values and the price.</summary>
public sealed class ReformUI : BaseUI
{
    private const int CellsInSight = 10;

    public Button closeBtn;
    public Button selectWeaponBtn;
    public Button preViewBtn;
    public Button reformBtn;
    public ItemIcon weaponIcon;
    public Text nameTxt;
    public AttributeList attributeList;

    /// <summary>Shown while no weapon is chosen.</summary>
    public SceneObject addSign, chooseTxt;

    /// <summary>The places for the materials. Each has a "mark" for when it is empty, and an "ItemIcon".</summary>
    public SceneObject[] materials = [];

    /// <summary>Shown instead of the button when materials are missing.</summary>
    public SceneObject tooLittleTxt;

    public SceneObject WeaponList;
    public SceneObject WeaponListContent;
    public SceneObject noWeaponTxt;
    public ObjectTemplate weaponReformPrefab;
    public ObjectTemplate emptyCellPrefab;

    private string weaponId = "";

    private static ReformDataMgr Reforms => ReformDataMgr.Instance;

    private int Level => Reforms.GetReformLevelByMetaId(weaponId);

    protected override void AddUIEvent()
    {
        AddBtnEvent(closeBtn, Close);
        AddBtnEvent(selectWeaponBtn, ToggleWeaponList);
        AddBtnEvent(reformBtn, () => Reforms.ReformReq(weaponId));
        AddBtnEvent(preViewBtn, () => UIMgr.Instance.Open<WeaponRevealUI>().SetWeaponOld(weaponId, Level + 1));
    }

    protected override void OnActive()
    {
        base.OnActive();
        OnSelectWeapon("");
        Listen(DelegateMgr.Instance.onReformReturn, OnReformRet);
        Listen(DelegateMgr.Instance.onBuyPrestigeItem, RefreshMaterialCost);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE), RefreshMaterialCost);
    }

    private void OnReformRet() => OnSelectWeapon(Reforms.CheckItemCanReform(weaponId) ? weaponId : "");

    private void OnSelectWeapon(string metaId)
    {
        weaponId = metaId;
        var isChosen = metaId != "";
        WeaponList.SetActive(false);
        addSign.SetActive(!isChosen);
        chooseTxt.SetActive(!isChosen);
        attributeList.SceneObject.SetActive(isChosen);
        preViewBtn.SceneObject.SetActive(isChosen);
        weaponIcon.SetIconByMetaID(metaId);
        weaponIcon.Bounce();
        nameTxt.text = isChosen ? Reforms.GetItemNameByReformLv(metaId, Level + 1) : "";
        if (isChosen) attributeList.SetIdMod1(metaId, Level);
        RefreshMaterialCost();
    }

    private void RefreshMaterialCost()
    {
        var costs = Reforms.NextMaterials(weaponId);
        foreach (var (index, place) in materials.Index())
        {
            var (icon, cost) = (place.Find("ItemIcon")!.GetComponent<ItemIcon>()!, costs?.ElementAtOrDefault(index));
            place.Find("mark")!.SetActive(costs == null);
            icon.SceneObject.SetActive(cost != null);
            if (cost == null) continue;

            icon.DisplayAsItemCostIcon(cost.metaID, Current.Player.GetOwnItemNumByMetaId(cost.metaID), cost.num);
            // Of several weapons, the one that is rebuilt the least is taken.
            var level = PlayerVoHanlder.GetItemOwnList(cost.metaID).Select(item => item.reformLv).DefaultIfEmpty().Min();
            icon.SetQualityInBagById(cost.metaID, level);
            icon.SetClickDetail(cost.metaID, level);
        }
        var hasAll = Reforms.CheckReformMetarial(weaponId, Level + 1);
        reformBtn.SceneObject.SetActive(hasAll);
        tooLittleTxt.SetActive(costs != null && !hasAll);
    }

    private void ToggleWeaponList()
    {
        WeaponList.SetActive(!WeaponList.IsActive);
        if (WeaponList.IsActive) GenereteWeaponList();
    }

    private void GenereteWeaponList()
    {
        foreach (var old in WeaponListContent.Children.ToArray()) old.Destroy();

        var weapons = Current.Player.bagList.Concat(Current.Player.weaponList.OfType<ItemVo>()).Concat(Current.Run.storageBox.itemVoList)
            .Select(item => item.metaID).Distinct().Where(Reforms.CheckItemCanReform).ToList();
        noWeaponTxt.SetActive(weapons.Count == 0);
        foreach (var id in weapons)
        {
            var icon = weaponReformPrefab.Copy<ItemIcon>(WeaponListContent);
            icon.SceneObject.Name = id;
            icon.DisplayAsWeaponIcon(id, Reforms.GetReformLevelByMetaId(id));
            AddBtnEvent(icon.SceneObject, () => OnSelectWeapon(id));
        }
        if (weapons.Count == 0) return;

        for (var cell = weapons.Count; cell < CellsInSight; cell++) emptyCellPrefab.Copy(WeaponListContent, Vector2.Zero);
    }
}
