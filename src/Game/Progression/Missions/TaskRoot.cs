/*
 * Turns the pass type of the current place into lines of text and redraws them all whenever
 * something changes. OnCreate fetches the place, on which everything else relies; OnActive then
 * subscribes to the fight's events and draws the first state. Finished errands arrive by event,
 * while the number of zombies is compared in each frame. UpdateView both draws and may end the
 * fight; UpdateWinView only draws, with every line ticked.
 */
namespace KeepTheLamp;

/// <summary>The list with the goal of a story fight. If the goal is to meet people or find things, the last tick wins the fight.</summary>
public sealed class TaskRoot : SlidingPanel
{
    private const float OpenSeconds = 15;

    /// <summary>After so many won places, the list is pushed in at the beginning.</summary>
    private const int Experienced = 11;

    public Text title;

    /// <summary>The goal, then a line for each person or thing, or one that counts the zombies or says where to go.</summary>
    public Text[] tasks = [];

    public SceneObject warningImg;

    /// <summary>Around the title and the goal.</summary>
    public SceneObject guideFrame;

    /// <summary>
    /// Set in OnCreate; passType reads it, so neither can be used earlier.
    /// </summary>
    private CheckPointInfo place;
    private bool isWin;
    /// <summary>
    /// Stays 0 unless the goal is to kill all, and Show then leaves out the line with the count.
    /// </summary>
    private int deadLeft;

    private readonly record struct Errand(string Words, bool IsDone);

    private static CombatMgr Fight => CombatMgr.Instance;

    private CombatPassType passType => (CombatPassType)place.pass;

    public override void PullPanel()
    {
        base.PullPanel();
        warningImg.SetActive(true);
    }

    protected override void OnPushed() => warningImg.SetActive(false);

    protected override void OnCreate()
    {
        base.OnCreate();
        place = Fight.GetCurrentCheckPointInfo()!;
        TellGuide(GuideStep.OfGoals(place.ID));
        if (passType != CombatPassType.FindNpc) return;
        foreach (var npc in place.pass_1) Fight.InitTalkWithNpcData(npc);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.finishSubTask, UpdateView);
        Listen(DelegateMgr.Instance.combatWin, UpdateWinView);
        Listen(DelegateMgr.Instance.changeSceneFinish, CheckEmptyList);
        UpdateView();
        PullPanel();
        // Has to come after PullPanel, because each slide stops a waiting AutoPush.
        if (Fight.HightMapIndex >= Experienced && passType != CombatPassType.CountDown) AutoPush(OpenSeconds);
    }

    protected override void OnFrame()
    {
        // The text is built anew only when the number of zombies has changed, not in each frame.
        if (passType != CombatPassType.KillAll || deadLeft == EntityMgr.Instance.Zombies.Count) return;

        deadLeft = EntityMgr.Instance.Zombies.Count;
        UpdateView();
    }

    private static Errand TalkTo(short npc) => new(
        string.Format(QuillBoxFacade.I18N.GetText("GameSceneUI_TalkTo"), CharacterConfig.Instance.GetNpcInfoById(npc)?.name), Fight.GetTalkIsFinish(npc));

    private static Errand Find(ItemIDAndCount wanted)
    {
        var name = ItemConfig.Instance.GetItemInfoById(wanted.id)?.name;
        var found = ItemMgr.Instance.GetTaskItems().GetValueOrDefault(wanted.id)?.count ?? 0;
        // The number shown stops at the goal: 5 found of 3 wanted reads as 3 of 3. An item that
        // isn't among the task items counts as 0.
        return new(string.Format(QuillBoxFacade.I18N.GetText("GameSceneUI_Find"), name, Math.Min(found, wanted.count), wanted.count), found >= wanted.count);
    }

    private void TellGuide(int step)
    {
        // Only the first fight for a place interrupts the guide. In later ones the frame is merely
        // registered for the step.
        if (step != GuideStep.None && Fight.IsFirstFight) GuideMgr.Instance.Interrupt(step);
        GuideMgr.Instance.RegisteGuide(step, guideFrame);
    }

    private Errand[] Errands() => passType switch
    {
        CombatPassType.FindNpc => [.. place.pass_1.Select(TalkTo)],
        CombatPassType.FindItem => [.. place.pass_2.Select(Find)],
        _ => [],
    };

    /// <summary>The side on which the exit lies or the boss waits. The floor isn't told.</summary>
    private string FarEnd()
    {
        var isBoss = passType == CombatPassType.KillBoss;
        // The exit lies opposite the side from which the hero comes, so coming from the right
        // means going left.
        var isLeft = isBoss ? place.IsBossAtTheLeft : place.IsFromRight;
        if (place.floor == 1) return isLeft ? QuillBoxFacade.I18N.GetText("GameSceneUI_Left") : QuillBoxFacade.I18N.GetText("GameSceneUI_Right");
        if (isBoss) return isLeft ? QuillBoxFacade.I18N.GetText("GameSceneUI_SomewhereLeft") : QuillBoxFacade.I18N.GetText("GameSceneUI_SomewhereRight");
        return isLeft ? QuillBoxFacade.I18N.GetText("GameSceneUI_TopLeft") : QuillBoxFacade.I18N.GetText("GameSceneUI_TopRight");
    }

    private void UpdateView()
    {
        var errands = Errands();
        Show(errands);
        // All is true for an empty array, so without the check of the length a fight with no
        // errands, such as one against a boss, would be won at the first drawing. After the win,
        // isWin keeps a late event from finishing the fight again.
        if (!isWin && errands.Length > 0 && errands.All(errand => errand.IsDone)) Fight.CombatFinish(isWin: true, canRevive: true);
    }

    /// <summary>A list without entries is done from the beginning. Only a server's tables can have one.</summary>
    private void CheckEmptyList()
    {
        // UpdateView passes over an empty list, so it is settled here, once the change of scene is
        // finished.
        if (passType is CombatPassType.FindNpc or CombatPassType.FindItem && Errands().Length == 0)
            Fight.CombatFinish(isWin: true, canRevive: true);
    }

    private void UpdateWinView()
    {
        isWin = true;
        Show(Errands());
    }

    private void Show(Errand[] errands)
    {
        Errand[] lines = [new(DungeonConfig.Instance.GetPassInfoById(place.pass)?.pass_note ?? "", isWin), .. errands];
        if (deadLeft > 0) lines = [.. lines, new(string.Format(QuillBoxFacade.I18N.GetText("GameSceneUI_DeadLeft"), deadLeft), isWin)];
        if (passType is CombatPassType.Arrival or CombatPassType.KillBoss) lines = [.. lines, new(FarEnd(), isWin)];
        // Texts without a line are hidden, and lines beyond the last text are dropped.
        foreach (var (index, line) in tasks.Index())
        {
            line.SceneObject.SetActive(index < lines.Length);
            if (index < lines.Length) Write(line, lines[index].Words, isWin || lines[index].IsDone);
        }
        // A goal without errands counts as one task: 0 of 1 until the win, then 1 of 1. With three
        // errands, two of them done, it is 2 of 3, and a win shows 3 of 3.
        var taskCount = Math.Max(1, errands.Length);
        var finishCount = isWin ? taskCount : errands.Count(errand => errand.IsDone);
        Write(title, string.Format(QuillBoxFacade.I18N.GetText("GameSceneUI_GoalsReached"), finishCount, taskCount), isWin);
    }

    private static void Write(Text line, string words, bool isDone) => (line.text, line.color) = (words, isDone ? Done : Palette.Text);
}
