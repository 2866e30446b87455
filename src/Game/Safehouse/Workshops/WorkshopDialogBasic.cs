namespace KeepTheLamp;

/// <summary>Base of the dialogs of the workshops. On the left they show the workshop itself, with the price of its next level.</summary>
public abstract class WorkshopDialogBasic : QBDialogBasic
{
    public string workshopType = "";
    public Nook icon;
    public Text workshopTitleTF;
    public Text workshopDestTF;
    public SceneObject canLevelupGroup;
    public Text nextLevelTF;
    public WorkPriceView levelupPrice;
    public Button levelupBtn;
    public Text reachMaxLevelTF;

    public int Level => Current.Run.GetWorkshopLevelByType(workshopType);

    /// <param name="level">The level; 0 for the broken workshop.</param>
    public static Picture? PictureOf(string workshopType, int level) => ItemArt.At($"Img/Workshop/{workshopType}_{level}");

    public override void Initialize()
    {
        AddSubComponent(new WorkshopLevelupCp(this));
        AddBtnEvent(levelupBtn, OnClickLevelupBtn);
    }

    public override void OnShow() => icon.Show(PictureOf(workshopType, Level));

    private void OnClickLevelupBtn()
    {
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(workshopType, isBreakOrFix: false, PrestigeItemMgr.Whole);
        Close();
    }
}
