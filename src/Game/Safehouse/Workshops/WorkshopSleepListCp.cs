namespace KeepTheLamp;

/// <summary>Keeps the lengths of sleep up to date.</summary>
public sealed class WorkshopSleepListCp(BedWorkshopDialog dialog) : WorkshopComponent(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE)
{
    public override void Refresh()
    {
        foreach (var cell in dialog.allSleepCellRender) cell.Refresh(dialog);
    }
}
