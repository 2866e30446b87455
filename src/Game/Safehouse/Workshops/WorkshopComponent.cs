namespace KeepTheLamp;

/// <summary>A part of a workshop's dialog that is drawn anew when the workshop's level or something else changes.</summary>
/// <param name="changes">The notifications that tell of that something else.</param>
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
