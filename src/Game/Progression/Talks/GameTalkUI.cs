namespace KeepTheLamp;

/// <summary>Plays the talks of the story mode line by line, one talk after the other.</summary>
public sealed class GameTalkUI : BaseUI
{
    /// <summary>
    /// For how long after a talk the buttons that lead on do nothing, so that a player who has pressed keys to skip it doesn't press them.
    /// </summary>
    public const float RestSeconds = 0.8f;

    private const int HeroSpeaks = 1;
    private const int Nobody = 0;

    public TalkView view;

    private Queue<int> talkList = [];
    private TalkInfo talkInfo = new();
    private int curIndex;
    private int npcId;

    /// <param name="npc">The person who counts as talked to afterwards; 0 for nobody.</param>
    /// <param name="isEnd">Whether the talk belongs to the end of the fight. Of any other talk, only the last line is shown
    /// once the fight is over.</param>
    public void SetTalkId(int talkId, int npc, bool isEnd)
    {
        (talkInfo, npcId) = (TalkConfig.Instance.GetTalkInfoById(talkId), npc);
        curIndex = !isEnd && CombatMgr.Instance.IsFinish ? Math.Max(0, talkInfo.talk.Length - 1) : 0;
        view.Meet(HeroMgr.Instance.HeroConfigId, talkInfo.role);
        UpdateView();
    }

    public void SetTalkList(IEnumerable<int> talks, bool isEnd)
    {
        talkList = new Queue<int>(talks);
        UpdateTalkList(isEnd);
    }

    public void OnTapOnScreen()
    {
        if (!view.HasBeenRead) return;

        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        UpdateView();
    }

    protected override void OnActive()
    {
        base.OnActive();
        DelegateMgr.Instance.onTalkUIShow.Send(true);
    }

    protected override void OnInactive()
    {
        talkList.Clear();
        DelegateMgr.Instance.onTalkUIShow.Send(false);
    }

    private void UpdateView()
    {
        if (curIndex < talkInfo.talk.Length)
        {
            var line = talkInfo.talk[curIndex++];
            view.Say(TalkConfig.Instance.GetTalkAboutInfoById(line.talkId).content, isLeft: line.face == HeroSpeaks);
            return;
        }
        if (npcId != Nobody) CombatMgr.Instance.SetTalkFinish(npcId);
        // A talk that had to wait for another one is shown in full.
        UpdateTalkList(isEnd: true);
    }

    private void UpdateTalkList(bool isEnd)
    {
        if (talkList.TryDequeue(out var next)) SetTalkId(next, Nobody, isEnd);
        else Close();
    }
}
