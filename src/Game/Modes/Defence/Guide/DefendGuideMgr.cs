using System.Globalization;

namespace KeepTheLamp;

/// <summary>
/// The guide for the safe house and the defence nights. It explains each new thing once: by a talk, a comic, a camera tour or a glowing
/// button.
/// </summary>
public sealed class DefendGuideMgr : SingletonComponent<DefendGuideMgr>
{
    private short afterNextTalk;
    private short inNextBuilding;

    private static DefendGuideConfig Steps => DefendGuideConfig.Instance;

    /// <returns>The first step that this event starts and that the player hasn't seen; 0 if there is none.</returns>
    public short TryGetStartID(DefendGuideEntryType entryType, string param) => Steps.startIDList.Find(id =>
        Steps.GetGuideInfoById(id) is { } step && step.entryType == entryType && (step.activeParam == "" || step.activeParam == param)
        && !VoManger.instance.roundVo.CheckGuideHadFinished(id));

    public void TryActiveGuide(DefendGuideEntryType entryType, string param) => Begin(TryGetStartID(entryType, param));

    public void TryActiveGuide(DefendGuideEntryType entryType, int param) => TryActiveGuide(entryType, Written(param));

    /// <summary>Starts the guide when the next talk is over.</summary>
    public void AddDelayAfterTalkID(DefendGuideEntryType entryType, string param) => Hold(ref afterNextTalk, entryType, param);

    public void AddDelayAfterTalkID(DefendGuideEntryType entryType, int param) => AddDelayAfterTalkID(entryType, Written(param));

    /// <summary>Starts the guide in the next building.</summary>
    public void AddChangerSceneGuide(DefendGuideEntryType entryType, string param) => Hold(ref inNextBuilding, entryType, param);

    public void OnSceneChange() => Release(ref inNextBuilding);

    /// <summary>Ends a step. Only the end of the last one is saved.</summary>
    public void OnGuideFinish(short guideID)
    {
        var step = Steps.GetGuideInfoById(guideID)!;
        if (step.nextID != 0) Begin(step.nextID);
        else VoManger.instance.roundVo.AddFinishedGuide(step.groupID);
    }

    protected override void Init() => Listen(DelegateMgr.Instance.onDefendGuideBrocast, OnTalkDialogClose);

    private static string Written(int number) => number.ToString(CultureInfo.InvariantCulture);

    private void OnTalkDialogClose(DefendGuideBrocastType type, bool isActive, int param)
    {
        if (type == DefendGuideBrocastType.OnTalkDialogClose) Release(ref afterNextTalk);
    }

    private void Hold(ref short held, DefendGuideEntryType entryType, string param)
    {
        if (TryGetStartID(entryType, param) is not 0 and var id) held = id;
    }

    private void Release(ref short held)
    {
        var id = held;
        held = 0;
        Begin(id);
    }

    private void Begin(short guideID)
    {
        if (guideID != 0) StartRoutine(ActiveGuide(guideID));
    }

    private IEnumerator<Wait> ActiveGuide(short guideID)
    {
        var step = Steps.GetGuideInfoById(guideID)!;
        if (step.delay != 0) yield return Wait.RealSeconds(step.delay);

        switch (step.guideType)
        {
            case DefendGuideType.Dialogue:
                Tools.Instance.OpenGameTalkDialog(step.dialogueID, guideID: guideID);
                break;
            case DefendGuideType.Comic:
                UIMgr.Instance.Open<ComicUI>().SetGuideComicID(step.dialogueID, () => OnGuideFinish(guideID));
                break;
            case DefendGuideType.DefendCameraMove when GlobalConfig.IsDefenceNight:
                DFGameMgr.Instance.PlayGuideCamera(guideID);
                break;
            case DefendGuideType.ButtonLight:
                // The last two values mean nothing.
                DelegateMgr.Instance.onDefendGuideBrocast.Send((DefendGuideBrocastType)step.targetParam, true, 0);
                break;
        }
    }
}
