namespace KeepTheLamp;

/// <summary>The banner with a new message on the walkie-talkie.</summary>
public sealed class InterphoneTips : SpeechBubble
{
    private const float TIPS_SHOW_TIME = 2;

    protected override void OnStart() => Listen(QuillBoxFacade.NOTIFY.On<string>(NotifyConfig.SHOW_INTERPHONE_TIPS), OnReceiveShowTipsMsg);

    private void OnReceiveShowTipsMsg(string msg) => Say(msg, TIPS_SHOW_TIME);
}
