namespace KeepTheLamp;

/// <summary>The banner with a new message on the walkie-talkie.</summary>
public sealed class InterphoneTips : SpeechBubble
{
    private const float ShowSeconds = 2;

    protected override void OnStart() => Listen(QuillBoxFacade.NOTIFY.On<string>(NotifyConfig.SHOW_INTERPHONE_TIPS), OnReceiveShowTipsMsg);

    private void OnReceiveShowTipsMsg(string msg) => Say(msg, ShowSeconds);
}
