namespace KeepTheLamp;

// The house: first the zombies destroy its parts, then those inside use up its reserve.
public sealed partial class DFGameMgr
{
    private readonly List<SceneGameSceneStuff> sceneStuffs = [];
    private readonly HashSet<int> patrolInHouseZombies = [];
    private readonly Intruders intruders = new();
    private Transform? lastBrokenStuff;

    /// <summary>The reserve: the health that the house has left when all its parts are destroyed.</summary>
    public int SaveHousePoolHp { get; private set; }

    public int TotolHP { get; private set; }

    /// <summary>Whether all parts are destroyed, but the night isn't lost yet.</summary>
    public bool IsOnReserve => PartsHp == 0 && SaveHousePoolHp > 0;

    /// <summary>Any part of the house. All are on the ground floor.</summary>
    public SceneObject? AnyPart => sceneStuffs.Count > 0 ? sceneStuffs[0].SceneObject : null;

    private int PartsHp
    {
        get
        {
            var sum = 0;
            foreach (var part in sceneStuffs) sum += Math.Max(0, part.Hp);
            return sum;
        }
    }

    public void AddSceneStuff(SceneGameSceneStuff stuff)
    {
        sceneStuffs.Add(stuff);
        TotolHP = GetCurrentSafeInfo()!.TotalHP(sceneStuffs.Count);
        Announce(DefendUIUpdateType.HouseHpUpdata);
    }

    public void GetSafeHouseHp(out int curHP, out int totalHp) => (curHP, totalHp) = (Math.Max(0, SaveHousePoolHp) + PartsHp, TotolHP);

    public bool IsUpstairs(Vector2 place) => place.Y > RangePos[0].Y + GlobalConfig.SCENE_ROOM_HEIGHT / 2;

    public bool IsIndoors(Vector2 place) =>
        place.X > RangePos[0].X && place.X < RangePos[1].X && place.Y > RangePos[0].Y && place.Y < RangePos[2].Y;

    /// <summary>Takes the damage that a zombie does by standing inside. It counts only when all parts are destroyed.</summary>
    public void SceneStuffsReceiveHitRandom(HitInfoData hitInfo)
    {
        if (!IsOnReserve) return;

        SaveHousePoolHp -= hitInfo.attackValue;
        CheckIsLose(null);
    }

    /// <param name="broken">The part that was just destroyed; null if this is asked for another reason.</param>
    public void CheckIsLose(Transform? broken)
    {
        Announce(DefendUIUpdateType.All);
        if (PartsHp > 0) return;

        if (broken != null) lastBrokenStuff = broken;
        if (SaveHousePoolHp <= 0) PlayEndSlowMotion(lastBrokenStuff != null ? lastBrokenStuff : Tools.Instance.GetPlayer()!, isWin: false);
    }

    /// <summary>Notes that a zombie stands inside the house.</summary>
    public void UpdateSaveHouseZombies(ZombieObjectHolder zombie) => intruders.Admit(zombie, room: GetCurrentSafeInfo()!.limit);

    public void RemoveSaveHouseZombies(int guid) => intruders.Remove(guid);

    public bool CheckStayHouse(int guid) => intruders.Contains(guid);

    /// <summary>Notes whether a zombie without a target walks to and fro inside the house or outside.</summary>
    public void UpdatePatrolInHouseZombies(int guid, bool isCome)
    {
        if (isCome) patrolInHouseZombies.Add(guid);
        else patrolInHouseZombies.Remove(guid);
    }

    public bool CheckPatrolInHouse(int guid) => patrolInHouseZombies.Contains(guid);

    public bool CheckCanPatrolToSalfhouse() => patrolInHouseZombies.Count < GetCurrentSafeInfo()!.limit;
}
