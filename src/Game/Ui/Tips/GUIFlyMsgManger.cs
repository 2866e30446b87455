namespace KeepTheLamp;

/// <summary>Shows the short messages of the survival game, one after the other.</summary>
public sealed class GUIFlyMsgManger : Component
{
    private const float SecondsBetweenMessages = 0.4f;

    public ObjectTemplate FlyMsgTemplate;

    private SceneObject flyMsgStartPH;
    private double nextFlyTime = -1;

    public static void Say(string textKey) =>
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, QuillBoxFacade.I18N.GetText(textKey));

    public static void SayError(string textKey, params object[] values) => QuillBoxFacade.NOTIFY.Broadcast(
        NotifyConfig.UICOMMON_SHOW_ERROR_MSG, string.Format(QuillBoxFacade.I18N.GetText(textKey), values));

    /// <summary>Shows what the player has got, as in "Reward box x2".</summary>
    public static void SayGain(string nameKey, int count) => QuillBoxFacade.NOTIFY.Broadcast(
        NotifyConfig.UICOMMON_SHOW_FLY_MSG, string.Format(
            QuillBoxFacade.I18N.GetText("FlyMsg_02"), QuillBoxFacade.I18N.GetText(nameKey), count));

    protected override void OnCreate() => flyMsgStartPH = UIRoot.Layer("DialogRoot/TipsUI");

    protected override void OnStart()
    {
        Listen(QuillBoxFacade.NOTIFY.On<string>(NotifyConfig.UICOMMON_SHOW_ERROR_MSG), text => DoFlyMsg(text, isError: true));
        Listen(QuillBoxFacade.NOTIFY.On<string>(NotifyConfig.UICOMMON_SHOW_FLY_MSG), text => DoFlyMsg(text, isError: false));
        Listen(QuillBoxFacade.NOTIFY.On<string, float>(
            NotifyConfig.UICOMMON_SHOW_FLY_MSG_WITH_DELAY), (text, delay) => Fly(text, isError: false, delay));
    }

    private void DoFlyMsg(string text, bool isError)
    {
        // In real time, since messages are also shown while the game is paused.
        var wait = Math.Max(nextFlyTime - Time.RealNow, 0);
        if (!isError) nextFlyTime = Time.RealNow + wait + SecondsBetweenMessages;
        Fly(text, isError, isError ? 0 : (float)wait);
    }

    private void Fly(string text, bool isError, float delay)
    {
        var msg = PoolMgr.Instance.GetObject(FlyMsgTemplate, Vector2.Zero, flyMsgStartPH)!;
        msg.GetComponent<GUIFlyMsg>()!.ShowMsg(text, isError, delay);
    }
}
