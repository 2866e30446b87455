namespace KeepTheLamp;

/// <summary>Begins a fight, and has the talks that belong to its first time: before it, after the win, and later at home.</summary>
public sealed class GameSceneLogic : Component
{
    // When a talk is had
    private const int AtTheStart = 1, AtHome = 2, AfterTheWin = 4;

    private const float SecondsOfQuiet = 1.5f;

    private int[] endTalk = [];

    /// <summary>Whoever left now would miss something.</summary>
    public bool HasMoreToSay => endTalk.Length > 0 || UIMgr.Instance.CheckUIIsOpen(nameof(GameTalkUI));

    private static CombatMgr Fight => CombatMgr.Instance;

    protected override void OnCreate() => Fight.IsWin = false;

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.changeSceneFinish, ShowTalkView);
        Listen(DelegateMgr.Instance.combatWin, UpdateWinView);
    }

    private static int[] TalksOf(int scene) =>
        [.. Fight.GetCurrentCheckPointInfo()!.talk.Where(id => TalkConfig.Instance.GetTalkInfoById(id).scene == scene)];

    private static void Talk(int[] talks, bool isEnd)
    {
        if (talks.Length > 0) UIMgr.Instance.Open<GameTalkUI>().SetTalkList(talks, isEnd);
    }

    private void ShowTalkView()
    {
        // What a lost fight has left there must not be told after the next win, which may be somewhere else.
        Fight.mainSceneTalkList.Clear();
        if (!Fight.IsFirstFight) return;

        Fight.mainSceneTalkList.AddRange(TalksOf(AtHome));
        endTalk = TalksOf(AfterTheWin);
        Talk(TalksOf(AtTheStart), isEnd: false);
    }

    private void UpdateWinView() => this.TweenNothing(SecondsOfQuiet).Then(() =>
    {
        Talk(endTalk, isEnd: true);
        endTalk = [];
    });
}
