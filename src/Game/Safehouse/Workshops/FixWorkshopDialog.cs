namespace KeepTheLamp;

/// <summary>A workshop that was never built, or that the dead have broken.</summary>
public sealed class FixWorkshopDialog : RepairDialogBasic, IShow<string>
{
    private string workshopType = "";

    private int BuiltLevel => PrestigeItemMgr.Instance.GetServerWorkShopLv(workshopType);

    public void OnShow(string type)
    {
        workshopType = type;
        var row = MetaWorkshopConfig.instance.GetWorkshopLevelInfo(type, Math.Max(1, BuiltLevel))!;
        before.Show(WorkshopDialogBasic.PictureOf(type, 0));
        after.Show(WorkshopDialogBasic.PictureOf(type, row.level));
        Show(type, BuiltLevel > 0 ? row.RepairPrice() : row.BuildPrice());
    }

    protected override void OnClickFixBtn()
    {
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(workshopType, isBreakOrFix: BuiltLevel > 0, PrestigeItemMgr.Whole);
        Close();
    }
}
