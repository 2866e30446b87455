namespace KeepTheLamp;

/// <summary>Base of things at the airport that change when the fight begins or ends.</summary>
public abstract class FinalFightListener : Component
{
    protected override void OnStart()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.FINAL_FIGHT_START), OnFightStart);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.FINAL_FIGHT_END), OnFightEnd);
    }

    protected virtual void OnFightStart() { }

    protected virtual void OnFightEnd() { }
}
