namespace KeepTheLamp;

/// <summary>A thing at the airport that answers to the beginning or the end of the fight.</summary>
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
