namespace KeepTheLamp;

/// <summary>Shows the short messages that the survival game announces, one after the other.</summary>
public sealed class GUIFlyMsgManger : Component
{
    private const float FLY_GAP = 0.4f;

    public ObjectTemplate FlyMsgTemplate;

    private SceneObject flyMsgStartPH;
    private double mMinFlyTime = -1;

    public static void Say(string textKey) =>
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, QuillBoxFacade.I18N.GetText(textKey));

    /// <summary>So many of something, as in "Reward box x2".</summary>
    public static void SayGain(string nameKey, int count) => QuillBoxFacade.NOTIFY.Broadcast(
        NotifyConfig.UICOMMON_SHOW_FLY_MSG, string.Format(QuillBoxFacade.I18N.GetText("FlyMsg_02"), QuillBoxFacade.I18N.GetText(nameKey), count));

    protected override void OnCreate() => flyMsgStartPH = UIRoot.Layer("DialogRoot/TipsUI");

    protected override void OnStart()
    {
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.UICOMMON_SHOW_ERROR_MSG, text => DoFlyMsg(text, isError: true));
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.UICOMMON_SHOW_FLY_MSG, text => DoFlyMsg(text, isError: false));
        QuillBoxFacade.NOTIFY.AddListener<string, float>(NotifyConfig.UICOMMON_SHOW_FLY_MSG_WITH_DELAY, (text, delay) => Fly(text, isError: false, delay));
    }

    private void DoFlyMsg(string text, bool isError)
    {
        var wait = Math.Max(mMinFlyTime - Time.Now, 0);
        if (!isError) mMinFlyTime = Math.Max(Time.Now, mMinFlyTime) + FLY_GAP;
        // While the game is paused its clock would never let the gap pass.
        Fly(text, isError, isError || Time.Scale == 0 ? 0 : (float)wait);
    }

    private void Fly(string text, bool isError, float delay)
    {
        var msg = PoolMgr.Instance.GetObject(FlyMsgTemplate, Vector2.Zero, flyMsgStartPH)!;
        msg.GetComponent<GUIFlyMsg>()!.ShowMsg(text, isError, delay);
    }
}
