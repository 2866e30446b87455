namespace KeepTheLamp;

/// <summary>The dialog of the bed, with the choice of how long to sleep.</summary>
public sealed class BedWorkshopDialog : WorkshopDialogBasic
{
    public WorkshopSleepInfoCellRender[] allSleepCellRender = [];
    public SceneObject canNotSleepCover;

    public override void Initialize()
    {
        base.Initialize();
        AddSubComponent(new WorkshopSleepListCp(this));
    }

    public override void OnShow()
    {
        canNotSleepCover.SetActive(Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_SLEEP));
        base.OnShow();
    }
}
