namespace KeepTheLamp;

/// <summary>The player's progress in the story mode, and the state of the present fight.</summary>
public sealed class CombatMgr : Singleton<CombatMgr>
{
    /// <summary>The people to whom the hero has to talk in this fight, and whether he has.</summary>
    private readonly Dictionary<int, bool> talkWithNpc = [];

    /// <summary>The chosen or present place, from 0 on.</summary>
    public int SelectMapIndex;

    /// <summary>Whether this place hasn't been won before.</summary>
    public bool IsFirstFight;

    /// <summary>Whether the present fight is won.</summary>
    public bool IsWin;

    /// <summary>Whether the victory was reported to the server.</summary>
    public bool IsFinish;

    /// <summary>How often the hero was revived in this fight.</summary>
    public int ReviveCount;

    /// <summary>The server's answer after the last won fight.</summary>
    public CombatEndData CombatEndDataInfo;

    /// <summary>Whether the end of this fight was reported for the last time.</summary>
    private bool isSettled;

    /// <summary>Talks that follow at home if the fight is won.</summary>
    public List<int> mainSceneTalkList { get; } = [];

    /// <summary>The number of won places, which is also the index of the next one.</summary>
    public int HightMapIndex
    {
        get;
        set
        {
            field = value;
            DelegateMgr.Instance.hightMapIndexChange.Send();
        }
    }

    /// <summary>The next place as the map shows it: at most the last one.</summary>
    public int CurrentMapIndex
    {
        get => Math.Min(ServerMapIndex, CheckPointCount - 1);
        set => ServerMapIndex = value;
    }

    /// <summary>The number of won places as the server has sent it.</summary>
    public int ServerMapIndex { get; private set; }

    /// <summary>Whether all places are won.</summary>
    public bool IsStoryWon => ServerMapIndex >= CheckPointCount;

    /// <summary>The chapter that the map shows, from 0 on. If there is none of this number, the player is told.</summary>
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

    /// <summary>How the chosen place is won.</summary>
    public CombatPassType PassType => (CombatPassType)GetCurrentCheckPointInfo()!.pass;

    private static int CheckPointCount => DungeonConfig.Instance.checkpoint.Length;

    /// <summary>The row of the chosen or present place.</summary>
    public CheckPointInfo? GetCurrentCheckPointInfo() => DungeonConfig.Instance.GetCheckPointInfo(SelectMapIndex);

    /// <summary>The width of the building in tiles: that of the widest floor, and one for the lift.</summary>
    public int GetRoomBuildWidth()
    {
        var place = GetCurrentCheckPointInfo()!;
        return place.room_set.Max(id => DungeonConfig.Instance.GetRoomBuildWidthById(id)) + (place.floor > 1 ? 1 : 0);
    }

    public int GetCurrentMapMonsterCount() =>
        GetCurrentCheckPointInfo()!.room_set.Sum(id => DungeonConfig.Instance.GetRoomMonsterListByRoomId(id).Sum());

    /// <summary>Takes over the progress from the server.</summary>
    public void ShowProgress(int wonCheckpoints)
    {
        HightMapIndex = wonCheckpoints;
        if (SceneMgr.Instance.IsCombateScene()) return;

        CurrentMapIndex = wonCheckpoints;
        // After the end of the story the map shows the first chapter, with the lit city behind the house.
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

    /// <summary>Resets the state of the fight between two scenes.</summary>
    public void Clear()
    {
        ReviveCount = 0;
        IsFinish = false;
        isSettled = false;
        talkWithNpc.Clear();
    }

    /// <summary>Checks whether the fight is won, after a zombie was killed and removed from <see cref="EntityMgr"/>.</summary>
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

    /// <summary>Ends the fight. It can be won only once, and can't be lost afterwards.</summary>
    /// <param name="canRevive">Whether the player is offered to revive the hero, if that is still possible in this fight.</param>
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

    /// <summary>Reports the victory. The victory screen reports it again with what was found since then, and shows the rewards.</summary>
    public void EndDungeon()
    {
        ServerDataMgr.Instance.EndDungeonReq(isWin: true, TaskMgr.Instance.GetKillZombie(), TaskMgr.Instance.GetKillBoss());
        // If the victory was reported before, this was the second and last report.
        ReviveCount = 0;
        isSettled = IsFinish;
        IsFinish = true;
    }

    /// <summary>
    /// Ends the fight when the hero has died or the player leaves. Either way the player keeps what was found, and after a victory the
    /// whole reward.
    /// </summary>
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
