namespace KeepTheLamp;

/// <summary>
/// Shows a new player around the story mode, by the steps of the table "Guide". Screens register what the steps point at.
/// The current step shows only while its target can be seen and reached, so no mask ever stands without a way on.
/// </summary>
public sealed class GuideMgr : SingletonComponent<GuideMgr>
{
    private const string ViewPath = "ServerGame/Prefabs/Guide/GuideMaskUI";

    /// <summary>A target is in sight for so long before it is pointed at: what only flashes by isn't.</summary>
    private const float SettleSeconds = 0.2f;

    private const float ForceFinishSeconds = 0.3f;

    /// <summary>Who skips with so many places won is still shown how to sweep. With more he is shown nothing again.</summary>
    private const int SkipsToSweeping = 5;

    /// <summary>Who has won so many places without the guide has used up what its first lesson points at.</summary>
    private const int PastFirstLesson = 2;

    /// <summary>Who has left a lesson so often doesn't want it.</summary>
    private const int MostReturns = 3;

    private readonly Dictionary<int, GuideData> guideDic = [];
    private GuideData? mCurData;
    private GuideInfo? curRow;
    private GuideMaskUI? maskUI;
    private bool isInitOK;
    private bool isOnTalkUI;

    /// <summary>Waits at home while a fight explains itself.</summary>
    private int interrupted;

    /// <summary>The lesson that was left last, and how often in a row.</summary>
    private (int Step, int Times) left;

    private SceneObject? home;
    private SceneObject? inSight;
    private float secondsInSight;

    // Of the current step
    private float secondsRun;
    private bool wasShown;

    public int CurGuideId
    {
        get;
        private set
        {
            field = Math.Max(value, GuideStep.First);
            (curRow, secondsRun, wasShown) = (GuideConfig.Instance.GetGuideInfoById(field), 0, false);
            ClearMaskUI();
            FollowCurrent();
        }
    }

    public bool allFinished => CurGuideId > GuideStep.LastPossible;

    /// <summary>What the pointer is on right now.</summary>
    public SceneObject? PointsAt => maskUI != null ? maskUI.Target : null;

    private static bool IsScreenOpen => UIMgr.Instance.GetOpenUICount() > 0 || QBDialogManger.Instance.GetOpenUICount() > 0;

    // Before the home appears, the bag is still as it was before the fight.
    private bool IsAtHome => home != null && home.IsActive && !IsScreenOpen;

    /// <summary>The server's step counts once: from then on this one knows better.</summary>
    public void Initialize()
    {
        if (isInitOK || !GlobalConfig.IsStoryMode) return;
        isInitOK = true;
        Listen(DelegateMgr.Instance.onTalkUIShow, isShow => isOnTalkUI = isShow);
        CurGuideId = Current.Hero.newHand;
        if (CurGuideId == GuideStep.First && CombatMgr.Instance.HightMapIndex >= PastFirstLesson) SkipCurGuide();
    }

    /// <summary>The player is at home while this is active.</summary>
    public void SetHome(SceneObject shown) => home = shown;

    /// <summary>In place of the target that the step had. A button is registered after code has bound it.</summary>
    public void RegisteGuide(int guideId, SceneObject target)
    {
        if (!GlobalConfig.IsStoryMode || allFinished || GuideConfig.Instance.GetGuideInfoById(guideId) is not { } row) return;

        guideDic[guideId] = new GuideData(target, row);
        if (row.forceEnd != 0) ForceFinish(row.forceEnd);
        if (guideId == CurGuideId) FollowCurrent();
    }

    /// <summary>For a cell or a button that stands for another thing each time: it is the target of this step and of no other.</summary>
    /// <param name="guideId">May be <see cref="GuideStep.None"/>.</param>
    public void RegisteOnly(int guideId, SceneObject target)
    {
        foreach (var (id, step) in guideDic)
        {
            if (step.targetObj == target) RemoveFromDic(id);
        }
        RegisteGuide(guideId, target);
    }

    public void RemoveFromDic(int guideId)
    {
        if (guideDic.Remove(guideId) && guideId == CurGuideId) FollowCurrent();
    }

    /// <summary>Ends a step in a moment, if it is the current one by then. Only the latest such wish counts.</summary>
    public void ForceFinish(int guideId)
    {
        StopRoutine(nameof(ForceFinish));
        After(ForceFinishSeconds, () =>
        {
            if (guideId == CurGuideId) OnCurGuideFinished();
        }, nameof(ForceFinish));
    }

    /// <summary>The server isn't told. A guide that is over stays so.</summary>
    public void ForceSetCurId(int guideId)
    {
        if (GlobalConfig.IsStoryMode && isInitOK && !allFinished) CurGuideId = guideId;
    }

    /// <summary>A fight explains itself. Afterwards the lesson goes on that the player hasn't finished at home.</summary>
    public void Interrupt(int guideId)
    {
        if (interrupted == GuideStep.None && CurGuideId != guideId && CurGuideId != GuideStep.Skipped) interrupted = CurGuideId;
        ForceSetCurId(guideId);
    }

    public void SkipCurGuide() => SkipTo(CombatMgr.Instance.HightMapIndex switch
    {
        < SkipsToSweeping => GuideStep.Skipped,
        SkipsToSweeping => GuideStep.PlaceToSweep,
        _ => GuideStep.Over,
    });

    /// <summary>The mask, the pointer and the words go.</summary>
    public void ClearMaskUI()
    {
        (inSight, secondsInSight) = (null, 0);
        if (maskUI != null) maskUI.Close();
    }

    protected override void OnLateFrame()
    {
        if (interrupted != GuideStep.None && IsAtHome) (CurGuideId, interrupted) = (interrupted, GuideStep.None);
        if (curRow == null) return;

        if (!GlobalConfig.IsStoryMode || isOnTalkUI || CombatMgr.Instance.HightMapIndex + 1 < curRow.chapter) ClearMaskUI();
        else if (curRow.atHome != 0 && IsAtHome) ReturnTo(curRow.atHome);
        else if (curRow.otherwise != 0 && PointsAt == null && IsAtHome && !MakesSense(curRow)) SkipTo(curRow.otherwise);
        else if (mCurData == null || mCurData.targetObj == null) ClearMaskUI();
        else Run(mCurData);
    }

    private bool MakesSense(GuideInfo lesson) =>
        (lesson.until == 0 || CombatMgr.Instance.HightMapIndex + 1 < lesson.until)
        && left != (lesson.id, MostReturns) && GuideStep.CanBeDone(lesson.id);

    private void ReturnTo(int lesson)
    {
        left = (lesson, lesson == left.Step ? left.Times + 1 : 1);
        CurGuideId = lesson;
    }

    private void SkipTo(int guideId)
    {
        (CurGuideId, interrupted) = (guideId, GuideStep.None);
        ServerDataMgr.Instance.OnRpgNewHandRequest(CurGuideId);
    }

    private void FollowCurrent()
    {
        mCurData?.StopListening(OnClickTarget);
        mCurData = guideDic.GetValueOrDefault(CurGuideId);
        mCurData?.Listen(OnClickTarget);
    }

    private void OnClickTarget()
    {
        if (CombatMgr.Instance.HightMapIndex + 1 >= curRow!.chapter) OnCurGuideFinished();
    }

    private void OnCurGuideFinished()
    {
        if (curRow is not { } row) return;

        CurGuideId = row.next != 0 ? row.next : GuideStep.Over;
        if (interrupted == GuideStep.None && (row.noSave != 1 || allFinished)) ServerDataMgr.Instance.OnRpgNewHandRequest(CurGuideId);
    }

    private void Run(GuideData step)
    {
        var (row, target) = (step.configInfo, step.targetObj);
        if (row.PassesAtOnce) OnCurGuideFinished();
        else if (row.Kind == GuideType.Comic) ShowComic(row);
        else if (row.Kind != GuideType.Click) PointAt(IsScreenOpen || !GuideSight.IsOnScreen(target) ? null : target, step);
        else if (GuideSight.CanBeTapped(target))
        {
            if (GuideSight.IsChosen(target)) OnCurGuideFinished();
            else PointAt(target, step);
        }
        // What the last step has opened may lie in the way. Who has seen the pointer and went elsewhere is left in peace.
        else PointAt(wasShown ? null : GuideSight.WayOutTo(target), step);

        if (row == curRow && row.Kind == GuideType.AutoFinish && !IsScreenOpen && (secondsRun += Time.RealDelta) >= row.time)
            OnCurGuideFinished();
    }

    private void ShowComic(GuideInfo row)
    {
        if (wasShown) return;
        wasShown = true;
        UIMgr.Instance.Open<GuideComicUI>().SetComic(row.pinter, row.id);
    }

    private void PointAt(SceneObject? target, GuideData step)
    {
        if (target != inSight) ClearMaskUI();
        inSight = target;
        if (target == null || target == PointsAt || (secondsInSight += Time.RealDelta) < SettleSeconds) return;

        if (maskUI == null) maskUI = Resources.Load<ObjectTemplate>(ViewPath)!.Copy().GetComponent<GuideMaskUI>()!;
        wasShown = target == step.targetObj;
        if (wasShown) maskUI.SetTarget(target, step.configInfo);
        else maskUI.ShowWayOut(target);
    }
}
