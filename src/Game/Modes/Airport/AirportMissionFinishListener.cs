namespace KeepTheLamp;

/// <summary>Begins the talk about the switch when the last of the five parts is found at the airport itself.</summary>
public sealed class AirportMissionFinishListener : Component
{
    private const string FinalTalk = "Dialogue010";
    private const float SecondsUntilTheCall = 2;

    protected override void OnStart()
    {
        if (!GameLogicUtils.IsCanEnterFinalScene())
            Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.MISSION_HISTORY_VO_CHANGE), OnHistoryChange);
    }

    private void OnHistoryChange()
    {
        if (!GameLogicUtils.IsCanEnterFinalScene() || Current.Run.IsHaveTalkHistory(FinalTalk)) return;

        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.MISSION_HISTORY_VO_CHANGE, OnHistoryChange);
        After(SecondsUntilTheCall, () => Tools.Instance.HoldTalk(FinalTalk, isRunFinishAction: true));
    }
}
