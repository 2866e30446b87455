namespace KeepTheLamp;

/// <summary>An airdrop of the chain: under its parachute or opened on the ground, with its contents below.</summary>
public sealed class ADItemIcon : Component
{
    public SceneObject parachute;
    public SceneObject takenIcon;
    public SceneObject nextMark;
    public RewardRow contents;

    /// <summary>How much higher each airdrop is than the one before it.</summary>
    public float stepUp = 14;

    /// <param name="placeInLine">0 for the next one; below 0 for those that are taken.</param>
    public void Show(AirDrop parcel, int placeInLine, bool isToday)
    {
        parachute.SetActive(placeInLine >= 0);
        parachute.Rect.AnchoredPosition += new Vector2(0, stepUp * Math.Max(0, placeInLine));
        takenIcon.SetActive(placeInLine < 0);
        nextMark.SetActive(placeInLine == 0 && isToday);
        contents.GetComponent<CanvasGroup>()!.alpha = placeInLine < 0 ? 0.4f : 1;

        var cells = parcel.Certain.Cells();
        if (parcel.Pool is [_] only) cells.AddItems(only, null);
        else if (parcel.Pool.Count > 1) cells.Insert(0, cell => ShowPool(cell, parcel.Pool));
        contents.Show(cells);
    }

    private static void ShowPool(TaskAwardItem cell, List<MetaCombineInfo> pool) =>
        cell.SetBundle(ItemArt.Folder + "Item_unknow", QuillBoxFacade.I18N.GetText("AD_Unknow_Gift"), () =>
        {
            var list = UIMgr.Instance.Open<ItemsListUI>();
            list.SetTitle(LanguageConfig.Instance.GetUIStr("ItemListUI02"));
            list.SetItemList(pool);
        });
}
