namespace KeepTheLamp;

/// <summary>
/// Begins a fight of the story mode, with the talks of its first time: at the start, after the victory, and later at home.
/// </summary>
public sealed class GameSceneLogic : Component
{
    // The times of the talks
    private const int AtTheStart = 1, AtHome = 2, AfterTheWin = 4;

    private const float SecondsOfQuiet = 1.5f;

    private int[] endTalk = [];

    /// <summary>Whether a talk is still to come or open.</summary>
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
        // Talks of a lost fight must not follow the next victory, which may be at another place.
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
