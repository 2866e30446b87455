namespace KeepTheLamp;

/// <summary>Base of the parts of a workshop's dialog, which are updated when the workshop's level changes.</summary>
/// <param name="changes">Other notifications after which the part is updated.</param>
public abstract class WorkshopComponent(params string[] changes) : QBDialogComponent
{
    private readonly string[] heard = [NotifyConfig.GAME_VO_WORKSHOP_LEVEL_CHANGE, .. changes];

    public abstract void Refresh();

    public override void OnShow()
    {
        foreach (var change in heard) Listen(QuillBoxFacade.NOTIFY.On(change), Refresh);
        Refresh();
    }
}
