namespace KeepTheLamp;

/// <summary>A thing at the airport that answers to the beginning or the end of the fight.</summary>
public abstract class FinalFightListener : Component
{
    protected override void OnStart()
    {
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.FINAL_FIGHT_START, OnFightStart);
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.FINAL_FIGHT_END, OnFightEnd);
    }

    protected override void OnDestroy()
    {
        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.FINAL_FIGHT_START, OnFightStart);
        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.FINAL_FIGHT_END, OnFightEnd);
    }

    protected virtual void OnFightStart() { }

    protected virtual void OnFightEnd() { }
}
