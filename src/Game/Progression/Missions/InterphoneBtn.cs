namespace KeepTheLamp;

/// <summary>The button with the walkie-talkie. It opens the radio log, and shakes when there is a new entry.</summary>
public sealed class InterphoneBtn : Component
{
    public Transform icon;

    public static InterphoneBtn? Shown { get; private set; }

    public Vector2 Middle => icon.Position;

    public void OnClickBtn() => QBDialogManger.Instance.PopDialog(DialogConfig.MissionHistoryDialog, SoundManger.FX.Walkie_talkie);

    protected override void OnStart()
    {
        Shown = this;
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.MISSION_HISTORY_VO_CHANGE), Rattle);
    }

    protected override void OnDestroy() => Shown = null;

    private void Rattle()
    {
        if (!Current.Run.talkHistoryVoList[^1].IsInLog) return;

        icon.KillTweens();
        icon.TweenAngle(0, seconds: 0).Then(() => icon.ShakeAngle(degrees: 18, swings: 6, seconds: 0.6f));
    }
}
