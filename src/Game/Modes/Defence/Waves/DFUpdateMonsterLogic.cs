namespace KeepTheLamp;

/// <summary>
/// Makes the zombies of a defence night, on eight lines: for each side two on foot and then two through the air. The left side comes first.
/// </summary>
public sealed class DFUpdateMonsterLogic : Component
{
    private const int LinesOnEachSide = 4;
    private const float LeastGravity = 0.01f;

    /// <summary>The distance between zombies that come together, in units.</summary>
    private const float Elbowroom = 1;

    /// <summary>The places where the zombies of the lines appear.</summary>
    public Transform[] updatePoints = [];

    public SceneObject enityParent;
    public ObjectTemplate brolly;

    /// <summary>The mist in which the zombies appear.</summary>
    public ObjectTemplate mist;

    /// <summary>For each line, the boss that comes with its last group; 0 for none.</summary>
    private readonly int[] bossIds = new int[2 * LinesOnEachSide];

    /// <summary>Zombies that are still to be made, one in each frame, since two dozen at once would cause a stutter.</summary>
    private readonly Queue<(DFZombies? Kind, int Line)> arriving = [];

    private DFCheckPointInfo curCheckPoint;
    private SpawnLine[] lines = [];

    private static DFGameMgr Night => DFGameMgr.Instance;

    protected override void OnStart()
    {
        InitData();
        InitPostition();
        InitPointsInfo();
        LoadTemplates();
    }

    protected override void OnFrame()
    {
        if (GameVariable.SelectOutDfGame || Night.UpdateZombieFinish) return;

        // During the camera tour the player can only watch, so the waves stand still once the first zombies are there.
        var seconds = Night.IsOnTour && Night.zombieList.Count > 0 ? 0 : Time.Delta;

        // The display shows the waves and pauses of the first line.
        var (waves, wasPausing) = (lines[0].WavesBegun, lines[0].IsPausing);
        for (var index = 0; index < lines.Length; index++)
        {
            if (lines[index].Advance(seconds)) SendGroup(index);
        }
        if (lines[0].WavesBegun != waves) Night.SetWaveCount(lines[0].WavesBegun);
        if (lines[0].IsPausing != wasPausing) Night.SetWaveCountDown(lines[0].PauseLeft);
        if (arriving.TryDequeue(out var next)) CreateMonster(next.Kind, next.Line);
        if (arriving.Count == 0 && Array.TrueForAll(lines, line => line.IsDone || line.GroupSize == 0)) Night.FinishSpawning();
    }

    private static bool IsRight(int index) => index >= LinesOnEachSide;

    private static bool IsByAir(int index) => index % LinesOnEachSide >= LinesOnEachSide / 2;

    private void InitData()
    {
        var night = curCheckPoint = Night.GetCurCheckPointInfo()!;
        lines =
        [
            OnFoot(night.Spawn_L1, night.CD_1), OnFoot(night.Spawn_L2, night.CD_1),
            ByAir(night.Spawn_AL1, night.CD_A1), ByAir(night.Spawn_AL2, night.CD_A1),
            OnFoot(night.Spawn_R1, night.CD_2), OnFoot(night.Spawn_R2, night.CD_2),
            ByAir(night.Spawn_AR1, night.CD_A2), ByAir(night.Spawn_AR2, night.CD_A2),
        ];
        Night.SetZombieLeftNumber(lines.Sum(line => line.Total) + night.boss.Length);

        SpawnLine OnFoot(MultiData1[] groups, float pause) => new(groups[0], night.wave, night.interval, pause);
        SpawnLine ByAir(MultiData1[] groups, float pause) => new(groups[0], night.wave, night.interval_A, pause);
    }

    private void InitPostition()
    {
        var house = Night.GetCurrentSafeInfo()!;
        for (var index = 0; index < lines.Length; index++)
        {
            var away = (IsByAir(index) ? house.Spawn_A : house.Spawn)[index % 2];
            var x = IsRight(index) ? Night.RangePos[1].X + away : Night.RangePos[0].X - away;
            updatePoints[index].Position = updatePoints[index].Position with { X = x };
        }
        Night.AddGuideCameraTargetList(updatePoints[0]);
        Night.AddGuideCameraTargetList(updatePoints[LinesOnEachSide]);
    }

    private void InitPointsInfo()
    {
        var bosses = new Queue<int>(curCheckPoint.boss);
        for (var index = 0; index < lines.Length; index++)
        {
            var isUsed = lines[index].GroupSize > 0;
            updatePoints[index].SceneObject.SetActive(isUsed);
            if (isUsed) bosses.TryDequeue(out bossIds[index]);
        }
    }

    /// <summary>Loads the templates of all zombies at the beginning, since that takes too long in the middle of the fight.</summary>
    private void LoadTemplates()
    {
        var table = DefendConfig.Instance;
        foreach (var id in curCheckPoint.pool.SelectMany(pool => table.GetDFPoolInfoInfo(pool)?.zombies ?? []).Union(curCheckPoint.boss))
        {
            if (table.GetDFZombiesInfo(id) is { } kind) MetaPrefabPath.instance.GetTemplate(kind.model);
        }
    }

    private void SendGroup(int index)
    {
        var (line, table, pools) = (lines[index], DefendConfig.Instance, curCheckPoint.pool);
        if (line.IsDone && bossIds[index] != 0) arriving.Enqueue((table.GetDFZombiesInfo(bossIds[index]), index));

        var pool = pools[line.Wave < pools.Length ? line.Wave : 0];
        for (var i = 0; i < line.GroupSize; i++) arriving.Enqueue((table.GetRandomZombiesByPoolId(pool), index));
    }

    private void CreateMonster(DFZombies? kind, int index)
    {
        if (kind == null || MetaPrefabPath.instance.GetTemplate(kind.model) is not { } template) return;

        var zombie = template.Copy(enityParent, updatePoints[index].LocalPosition + new Vector2(Dice.Range(-Elbowroom, Elbowroom), 0));
        var holder = zombie.GetComponent<ZombieObjectHolder>()!;
        (holder.entityInfo, holder.guid) = (kind, Night.AddZombieEntity(zombie));
        // Until it touches the floor, also for a zombie on foot.
        holder.IsInAir = true;
        holder.ComeFrom = IsRight(index) ? ZombieObjectHolder.FromRight : ZombieObjectHolder.FromLeft;
        // Bosses follow the hero by nature. On this night they attack the house, as all others do.
        if (holder.isBoss) holder.StopHunting();
        zombie.AddComponent<HouseDrain>();
        zombie.AddComponent<DFCheckDownFloor>();
        mist.Copy(null, zombie.Transform.Position);
        if (!IsByAir(index)) return;

        brolly.Copy(zombie);
        zombie.GetComponent<Body>()!.gravityScale =
            Math.Max(LeastGravity, IsRight(index) ? curCheckPoint.power_A2 : curCheckPoint.power_A1);
    }
}
