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

    /// <summary>Of the last fight that was won.</summary>
    public CombatEndData CombatEndDataInfo;

    /// <summary>The server has heard the last of this fight.</summary>
    private bool isSettled;

    /// <summary>Talks that wait at home until the fight is won.</summary>
    public List<int> mainSceneTalkList { get; } = [];

    /// <summary>How many checkpoints are won, which is the first that isn't.</summary>
    public int HightMapIndex
    {
        get;
        set
        {
            field = value;
            DelegateMgr.Instance.hightMapIndexChange.Send();
        }
    }

    /// <summary>The checkpoint that the map shows: the last one at most.</summary>
    public int CurrentMapIndex
    {
        get => Math.Min(ServerMapIndex, CheckPointCount - 1);
        set => ServerMapIndex = value;
    }

    /// <summary>The same, but one more when all are won.</summary>
    public int ServerMapIndex { get; private set; }

    /// <summary>The hundredth night is over.</summary>
    public bool IsStoryWon => ServerMapIndex >= CheckPointCount;

    /// <summary>The chapter that the map shows, from 0. Of one that doesn't exist the player is told.</summary>
    public int CurrentChapterIndex
    {
        get;
        set
        {
            if (value >= CheckPointCount / GameConst.ChapterMapCount)
            {
                TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("ChapterSelectUI_ComingSoon"));
                return;
            }
            field = value;
            DelegateMgr.Instance.ChangeCharpterListener.Send();
        }
    }

    /// <summary>How the selected checkpoint is won.</summary>
    public CombatPassType PassType => (CombatPassType)GetCurrentCheckPointInfo()!.pass;

    private static int CheckPointCount => DungeonConfig.Instance.checkpoint.Length;

    /// <summary>The place that is entered or fought for.</summary>
    public CheckPointInfo? GetCurrentCheckPointInfo() => DungeonConfig.Instance.GetCheckPointInfo(SelectMapIndex);

    /// <summary>Tiles of the widest floor, and one for the lift.</summary>
    public int GetRoomBuildWidth()
    {
        var place = GetCurrentCheckPointInfo()!;
        return place.room_set.Max(id => DungeonConfig.Instance.GetRoomBuildWidthById(id)) + (place.floor > 1 ? 1 : 0);
    }

    public int GetCurrentMapMonsterCount() =>
        GetCurrentCheckPointInfo()!.room_set.Sum(id => DungeonConfig.Instance.GetRoomMonsterListByRoomId(id).Sum());

    /// <summary>The server tells how far the player is.</summary>
    public void ShowProgress(int wonCheckpoints)
    {
        HightMapIndex = wonCheckpoints;
        if (SceneMgr.Instance.IsCombateScene()) return;

        CurrentMapIndex = wonCheckpoints;
        // In the end he looks at the house in which all began, with the lit city behind it.
        CurrentChapterIndex = IsStoryWon ? 0 : CurrentMapIndex / GameConst.ChapterMapCount;
    }

    public void InitTalkWithNpcData(int id) => talkWithNpc.TryAdd(id, false);

    public bool GetTalkIsFinish(int id) => talkWithNpc.GetValueOrDefault(id);

    public void SetTalkFinish(int id)
    {
        if (!talkWithNpc.ContainsKey(id)) return;
        talkWithNpc[id] = true;
        DelegateMgr.Instance.finishSubTask.Send();
    }

    /// <summary>Between two scenes: the next fight begins anew.</summary>
    public void Clear()
    {
        (ReviveCount, IsFinish, isSettled) = (0, false, false);
        talkWithNpc.Clear();
    }

    /// <summary>Somebody has died, and is off the lists of <see cref="EntityMgr"/>. That may decide the fight.</summary>
    public void CheckAndHandlerFinish(ZombieObjectHolder fallen)
    {
        if (IsFinish) return;

        switch (PassType)
        {
            case CombatPassType.KillAll when EntityMgr.Instance.Zombies.Count == 0:
            case CombatPassType.KillBoss when fallen.isBoss:
                CombatFinish(isWin: true, canRevive: true);
                break;
            case CombatPassType.FindNpc when fallen.entityInfo is NpcInfo npc && !GetTalkIsFinish(npc.ID) && !IsAnybodyLeftToFind():
                CombatFinish(isWin: false, canRevive: false);
                break;
        }
    }

    /// <summary>A fight is won once, however many report it, and can't be lost afterwards.</summary>
    /// <param name="canRevive">The hero may be bought back, so often and no more.</param>
    public void CombatFinish(bool isWin, bool canRevive)
    {
        if (IsFinish) return;

        GlobalConfig.JustLost = !isWin;
        if (!isWin)
        {
            UIMgr.Instance.OpenUI(canRevive && ReviveCount < DropConfig.Instance.GetMaxReviveCount() ? "ReviveUI" : "CombatLoseUI");
            return;
        }
        IsWin = true;
        EndDungeon();
        DelegateMgr.Instance.combatWin.Send();
    }

    /// <summary>Reports the win. The victory screen does so a second time, with what was found since, and gets the settlement.</summary>
    public void EndDungeon()
    {
        ServerDataMgr.Instance.EndDungeonReq(isWin: true, TaskMgr.Instance.GetKillZombie(), TaskMgr.Instance.GetKillBoss());
        (ReviveCount, IsFinish, isSettled) = (0, true, IsFinish);
    }

    /// <summary>The hero falls, or the player leaves: either way what was found is his. After a win he has his whole pay.</summary>
    public void BreakOff()
    {
        if (isSettled) return;

        if (IsFinish) EndDungeon();
        else ServerDataMgr.Instance.EndDungeonReq(isWin: false);
        isSettled = true;
    }

    private bool IsAnybodyLeftToFind() => EntityMgr.Instance.Npcs.Any(npc =>
        npc.GetComponent<ZombieObjectHolder>()?.entityInfo is { } row && GetCurrentCheckPointInfo()!.pass_1.Any(id => id == row.ID));
}
