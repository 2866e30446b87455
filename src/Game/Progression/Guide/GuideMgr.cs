namespace KeepTheLamp;

/// <summary>
/// Shows a new player around the story mode, by the steps of the table "Guide". Screens register what the steps point at.
/// The current step shows only while its target can be seen and reached, so no mask ever stands without a way on.
/// </summary>
public sealed partial class GuideMgr : SingletonComponent<GuideMgr>
{
    private const string ViewPath = "ServerGame/Prefabs/Guide/GuideMaskUI";

    /// <summary>For how long a target has to be visible before the pointer appears.</summary>
    private const float SettleSeconds = 0.2f;

    private const float ForceFinishSeconds = 0.3f;

    /// <summary>A player who skips the guide with at most so many places won is still shown how to sweep.</summary>
    private const int SkipsToSweeping = 5;

    /// <summary>After so many won places without the guide, its first lesson comes too late.</summary>
    private const int PastFirstLesson = 2;

    /// <summary>After the player has left a lesson so often, it isn't shown again.</summary>
    private const int MostReturns = 3;

    private readonly Dictionary<int, GuideData> targets = [];
    private GuideData? curStep;
    private GuideInfo? curRow;
    private GuideMaskUI? maskUI;
    private bool isReady;
    private bool isOnTalkUI;

    /// <summary>The step that goes on at home after a fight that has its own explanations.</summary>
    private int interrupted;

    /// <summary>The lesson that was abandoned last, and how often in a row.</summary>
    private (int Step, int Times) abandoned;

    private SceneObject? home;
    private SceneObject? inSight;
    private float secondsInSight;

    // State of the current step
    private float secondsRun;
    private bool wasShown;

    public int CurGuideId
    {
        get;
        private set
        {
            field = Math.Max(value, GuideStep.First);
            curRow = GuideConfig.Instance.GetGuideInfoById(field);
            secondsRun = 0;
            wasShown = false;
            ClearMaskUI();
            FollowCurrent();
        }
    }

    public bool allFinished => CurGuideId > GuideStep.LastPossible;

    /// <summary>The object at which the pointer points now.</summary>
    public SceneObject? PointsAt => maskUI != null ? maskUI.Target : null;

    private static bool IsScreenOpen => UIMgr.Instance.GetOpenUICount() > 0 || QBDialogManger.Instance.GetOpenUICount() > 0;

    /// <summary>Whether the lesson about food is on. The step before it waits in <see cref="interrupted"/>.</summary>
    private bool IsAboutFood => curRow is { id: GuideStep.TakeFood } or { atHome: GuideStep.TakeFood };

    /// <summary>Whether the hero has come home from a fight without food at hand, and no other lesson is due.</summary>
    private bool CanTellOfFood =>
        (CombatMgr.Instance.IsWin || GlobalConfig.JustLost) && Preferences.GetInt(GlobalConfig.ToldOfFood) == 0
        && interrupted == GuideStep.None && CurGuideId != GuideStep.Skipped
        && (curRow is not { Kind: GuideType.Click } || CombatMgr.Instance.HightMapIndex + 1 < curRow.chapter)
        && GuideStep.CanBeDone(GuideStep.TakeFood);

    // Only once the home screen is there: until then the bag is as it was before the fight.
    private bool IsAtHome => home != null && home.IsActive && !IsScreenOpen;

    /// <summary>Takes over the step that the server has saved. This happens only once after the start.</summary>
    public void Initialize()
    {
        if (isReady || !GlobalConfig.IsStoryMode) return;
        isReady = true;
        Listen(DelegateMgr.Instance.onTalkUIShow, OnTalkUIShow);
        CurGuideId = Current.Hero.newHand;
        if (CurGuideId == GuideStep.First && CombatMgr.Instance.HightMapIndex >= PastFirstLesson) SkipCurGuide();
    }

    /// <summary>Sets the home screen. The player is at home while it is active.</summary>
    public void SetHome(SceneObject shown)
    {
        home = shown;
        if (IsAboutFood) GoOn();
        else if (CanTellOfFood)
        {
            TellOfFoodNoMore();
            interrupted = CurGuideId;
            CurGuideId = GuideStep.TakeFood;
            // No pointer sends him away from the advice after a lost fight.
            wasShown = true;
        }
    }

    /// <summary>Sets the target of a step. A button has to be registered after its own listeners are added.</summary>
    public void RegisteGuide(int guideId, SceneObject target)
    {
        if (!GlobalConfig.IsStoryMode || GuideConfig.Instance.GetGuideInfoById(guideId) is not { } row) return;

        targets[guideId] = new GuideData(target, row);
        if (row.forceEnd != 0) ForceFinish(row.forceEnd);
        if (guideId == CurGuideId) FollowCurrent();
    }

    /// <summary>
    /// Makes an object the target of this step and of no other. For list entries and buttons that are used for different things.
    /// </summary>
    /// <param name="guideId">May be <see cref="GuideStep.None"/>.</param>
    public void RegisteOnly(int guideId, SceneObject target)
    {
        foreach (var (id, step) in targets)
        {
            if (step.targetObj == target) RemoveFromDic(id);
        }
        RegisteGuide(guideId, target);
    }

    public void RemoveFromDic(int guideId)
    {
        if (targets.Remove(guideId) && guideId == CurGuideId) FollowCurrent();
    }

    /// <summary>Ends a step in a moment, if it is the current one then. Only the last such call counts.</summary>
    public void ForceFinish(int guideId)
    {
        StopRoutine(nameof(ForceFinish));
        After(ForceFinishSeconds, () =>
        {
            if (guideId == CurGuideId) OnCurGuideFinished();
        }, nameof(ForceFinish));
    }

    /// <summary>Goes to a step without telling the server. If the guide is over, nothing happens.</summary>
    public void ForceSetCurId(int guideId)
    {
        if (GlobalConfig.IsStoryMode && isReady && !allFinished) CurGuideId = guideId;
    }

    /// <summary>Shows the explanations of a fight. Afterwards the unfinished lesson at home goes on.</summary>
    public void Interrupt(int guideId)
    {
        if (interrupted == GuideStep.None && CurGuideId != guideId && CurGuideId != GuideStep.Skipped) interrupted = CurGuideId;
        ForceSetCurId(guideId);
    }

    public void SkipCurGuide()
    {
        TellOfFoodNoMore();
        SkipTo(CombatMgr.Instance.HightMapIndex switch
        {
            < SkipsToSweeping => GuideStep.Skipped,
            SkipsToSweeping => GuideStep.PlaceToSweep,
            _ => GuideStep.Over,
        });
    }

    /// <summary>Removes mask, pointer and words.</summary>
    public void ClearMaskUI()
    {
        (inSight, secondsInSight) = (null, 0);
        if (maskUI != null) maskUI.Close();
    }

    protected override void OnLateFrame()
    {
        if (interrupted != GuideStep.None && IsAtHome && !(IsAboutFood && MakesSense(curRow!))) GoOn();
        if (curRow == null) return;

        if (!GlobalConfig.IsStoryMode || isOnTalkUI || CombatMgr.Instance.HightMapIndex + 1 < curRow.chapter) ClearMaskUI();
        else if (curRow.atHome != 0 && IsAtHome) ReturnTo(curRow.atHome);
        else if (curRow.otherwise != 0 && PointsAt == null && IsAtHome && !MakesSense(curRow)) SkipTo(curRow.otherwise);
        else if (curStep == null || curStep.targetObj == null) ClearMaskUI();
        else Run(curStep);
    }

    private void OnTalkUIShow(bool isShow) => isOnTalkUI = isShow;

    /// <summary>Takes up the step that was interrupted.</summary>
    private void GoOn()
    {
        CurGuideId = interrupted;
        interrupted = GuideStep.None;
    }

    private static void TellOfFoodNoMore()
    {
        Preferences.Set(GlobalConfig.ToldOfFood, 1);
        Preferences.Save();
    }

    private bool MakesSense(GuideInfo lesson) =>
        (lesson.until == 0 || CombatMgr.Instance.HightMapIndex + 1 < lesson.until)
        && abandoned != (lesson.id, MostReturns) && GuideStep.CanBeDone(lesson.id);

    private void ReturnTo(int lesson)
    {
        abandoned = (lesson, lesson == abandoned.Step ? abandoned.Times + 1 : 1);
        CurGuideId = lesson;
    }

    private void SkipTo(int guideId)
    {
        CurGuideId = guideId;
        interrupted = GuideStep.None;
        ServerDataMgr.Instance.OnRpgNewHandRequest(CurGuideId);
    }

    private void FollowCurrent()
    {
        curStep?.StopListening(OnClickTarget);
        curStep = targets.GetValueOrDefault(CurGuideId);
        curStep?.Listen(OnClickTarget);
    }

    private void OnClickTarget()
    {
        if (CombatMgr.Instance.HightMapIndex + 1 >= curRow!.chapter) OnCurGuideFinished();
    }

    private void OnCurGuideFinished()
    {
        if (curRow is not { } row) return;
        if (row.next == 0 && interrupted != GuideStep.None)
        {
            GoOn();
            return;
        }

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
        // A screen that the last step has opened may cover the target: then point at its close button. But not if the player has seen the
        // pointer and opened the screen himself.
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
