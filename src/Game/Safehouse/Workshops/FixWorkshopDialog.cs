/*
 * Shows what it costs to build or repair one workshop and, on the click, sends the request to
 * PrestigeItemMgr. Nothing is paid here: WorkshopDialogMediator takes the price from the same row
 * when the server has agreed.
 */
namespace KeepTheLamp;

/// <summary>The dialog that builds a workshop for the first time, or repairs one that zombies have broken.</summary>
public sealed class FixWorkshopDialog : RepairDialogBasic, IShow<string>
{
    private string workshopType = "";

    /// <summary>
    /// At level 0 RowOf falls back to row 1, so its build price is shown; a broken workshop of
    /// level 2 gets the repair price of row 2.
    /// </summary>
    public static WorkPrice PriceOf(string type) => BuiltLevel(type) > 0 ? RowOf(type).RepairPrice() : RowOf(type).BuildPrice();

    public void OnShow(string type)
    {
        workshopType = type;
        before.Show(WorkshopDialogBasic.PictureOf(type, 0));
        after.Show(WorkshopDialogBasic.PictureOf(type, RowOf(type).level));
        Show(type, PriceOf(type));
    }

    protected override void OnClickFixBtn()
    {
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(workshopType, isBreakOrFix: BuiltLevel(workshopType) > 0, PrestigeItemMgr.Whole);
        Close();
    }

    private static int BuiltLevel(string type) => PrestigeItemMgr.Instance.GetServerWorkShopLv(type);

    private static MetaWorkShopLevelInfo RowOf(string type) =>
        MetaWorkshopConfig.instance.GetWorkshopLevelInfo(type, Math.Max(1, BuiltLevel(type)))!;
}
