namespace KeepTheLamp;

/// <summary>The dialog that repairs a garden bed, so that something can grow in it.</summary>
public sealed class FixGardenDialog : RepairDialogBasic, IShow<int>
{
    private int plotIndex;

    public void OnShow(int index)
    {
        plotIndex = index;
        before.Show(GardenArt.Broken);
        after.Show(GardenArt.Empty);
        Show(MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN, GardenDialogMediator.RepairPrice);
    }

    protected override void OnClickFixBtn()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GARDEN_DIALOG_CLICK_FIX_BTN, plotIndex);
        Close();
    }
}
