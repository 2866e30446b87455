namespace KeepTheLamp;

/// <summary>How far the player has come in the story mode, and how the running fight stands.</summary>
public sealed class CombatMgr : Singleton<CombatMgr>
{
    /// <summary>Whom the checkpoint wants the hero to talk to, and whether he has.</summary>
    private readonly Dictionary<int, bool> talkWithNpc = [];

    /// <summary>The checkpoint that is entered or fought, from 0.</summary>
    public int SelectMapIndex;

    /// <summary>Nobody has won here yet.</summary>
    public bool IsFirstFight;

    /// <summary>The running fight is won.</summary>
    public bool IsWin;

    /// <summary>The server has been told of the win.</summary>
    public bool IsFinish;

    /// <summary>How often the player has bought the hero back in this fight.</summary>
    public int ReviveCount;

    /// <summary>How many checkpoints are won, which is the first that isn't.</summary>
    public int HightMapIndex { get; private set; }

    /// <summary>The checkpoint that the map shows.</summary>
    public int CurrentMapIndex { get; private set; }

    /// <summary>The chapter that the map shows, from 0.</summary>
    public int CurrentChapterIndex => CurrentMapIndex / GameConst.ChapterMapCount;

    /// <summary>The place that is entered or fought for.</summary>
    public CheckPointInfo? GetCurrentCheckPointInfo() => DungeonConfig.Instance.GetCheckPointInfo(SelectMapIndex);

    /// <summary>Tiles of the widest floor, without the lift.</summary>
    public int GetRoomBuildWidth() => GetCurrentCheckPointInfo()!.room_set.Max(id => DungeonConfig.Instance.GetRoomBuildWidthById(id));

    public int GetCurrentMapMonsterCount() =>
        GetCurrentCheckPointInfo()!.room_set.Sum(id => DungeonConfig.Instance.GetRoomMonsterListByRoomId(id).Sum());

    /// <summary>The server tells how far the player is.</summary>
    public void ShowProgress(int wonCheckpoints)
    {
        HightMapIndex = wonCheckpoints;
        DelegateMgr.Instance.hightMapIndexChange?.Invoke();
        if (!SceneMgr.Instance.IsCombateScene()) CurrentMapIndex = Math.Min(wonCheckpoints, DungeonConfig.Instance.checkpoint.Length - 1);
    }

    public void InitTalkWithNpcData(int id) => talkWithNpc.TryAdd(id, false);

    public bool GetTalkIsFinish(int id) => talkWithNpc.GetValueOrDefault(id);

    public void SetTalkFinish(int id)
    {
        if (!talkWithNpc.ContainsKey(id)) return;
        talkWithNpc[id] = true;
        DelegateMgr.Instance.finishSubTask?.Invoke();
    }

    /// <summary>Between two scenes: the next fight begins anew.</summary>
    public void Clear()
    {
        (ReviveCount, IsFinish) = (0, false);
        talkWithNpc.Clear();
    }

    /// <param name="canRevive">The hero may be bought back, so often and no more.</param>
    public void CombatFinish(bool isWin, bool canRevive)
    {
        IsWin = isWin;
        GlobalConfig.JustLost = !isWin;
        if (isWin) DelegateMgr.Instance.combatWin?.Invoke();
        else UIMgr.Instance.OpenUI(canRevive && ReviveCount < DropConfig.Instance.GetMaxReviveCount() ? "ReviveUI" : "CombatLoseUI");
    }
}
