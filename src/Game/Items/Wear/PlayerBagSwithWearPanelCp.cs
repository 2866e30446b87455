namespace KeepTheLamp;

/// <summary>The list for a tapped slot: its contents, and everything in the bag that fits.</summary>
public sealed class PlayerBagSwithWearPanelCp(ObjectTemplate rowTemplate, SceneObject listRoot, SceneObject nothingFits) : QBDialogComponent
{
    private readonly List<SceneObject> rows = [];
    private PlayerWearItem? chosenSlot;

    public override void OnShow() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE), Refresh);

    public void RefreshWearableItemList(PlayerWearItem slot)
    {
        chosenSlot = slot;
        Refresh();
        listRoot.GetComponentAbove<ScrollView>()?.ToStart();
    }

    private void Refresh()
    {
        if (chosenSlot == null) return;

        var slot = chosenSlot;
        var fitting = Current.Player.bagList
            .Where(item => item == slot.GetItemVo() || (item.meta?.wearType == slot.weraType && !item.isWear))
            .OrderBy(item => (item.meta!.sortOrder, item.sortIndex));

        rows.ForEach(GeneralUtils.QBRecylseToPool);
        rows.Clear();
        foreach (var item in fitting)
        {
            rows.Add(PoolMgr.Instance.GetObject(rowTemplate, Vector2.Zero, listRoot)!);
            rows[^1].GetComponent<PlayerWearableItemCellRender>()!.Refresh(item, slot);
        }
        nothingFits.SetActive(rows.Count == 0);
    }
}
