namespace KeepTheLamp;

/// <summary>The part of the bed's dialog with the choice of how long to sleep.</summary>
public sealed class WorkshopSleepListCp(BedWorkshopDialog dialog) : WorkshopComponent(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE)
{
    public override void Refresh()
    {
        foreach (var cell in dialog.allSleepCellRender) cell.Refresh(dialog);
    }
}
