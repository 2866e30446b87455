namespace KeepTheLamp;

/// <summary>
/// A part of a floor in the fights of the story mode. It makes the zombies and boxes that the table lists, and more zombies later.
/// </summary>
public sealed class RoomController : Component
{
    /// <summary>The value of <see cref="RoomInfo.CD"/> for parts where more zombies come with time, not only for killed ones.</summary>
    private const int ByTheClock = 1;

    /// <summary>The row of its template.</summary>
    private const int BrokenTable = 2;

    private const float AboveTheFloor = 0.1f;
    private const float SecondsToRise = 0.58f;

    private readonly List<float> takenPlaces = [];
    private Queue<float> placesOfChests = [];
    private RoomInfo floor;
    private int part;
    private SceneObject actorRoot;
    private DropRange[] zombieDropRange = [];
    private TableUI? table;
    private int risenZombies;
    private float sinceLastZombie;

    /// <summary>Whether the hero has opened one of its doors.</summary>
    public bool isOpen { get; set; }

    private static DungeonConfig Dungeon => DungeonConfig.Instance;

    private RoomItemInfo Zombies => floor.zombie.ElementAtOrDefault(part) ?? new();

    private bool CanDrop => zombieDropRange.Length > 0;

    /// <param name="index">The number of the part, from the left.</param>
    public void SetRoomInfo(RoomInfo roomInfo, int index, SceneObject actors)
    {
        (floor, part, actorRoot) = (roomInfo, index, actors);
        zombieDropRange = RangesCalled("ZombieDropArea");
    }

    /// <summary>Makes the zombies that are there from the beginning.</summary>
    public void PlaceZombies()
    {
        if (!CanDrop || Zombies.pool < 1) return;
        for (var i = 0; i < Zombies.count; i++) CreateZombie(PlaceIn(zombieDropRange, i));
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.zombieDieNotify, ZombieDieNotify);
        Listen(DelegateMgr.Instance.useTableNotify, UseTableNotify);
    }

    protected override void OnStart()
    {
        ClearOut();
        if (!CanDrop) return;

        CreateTable();
        CreateBoxes(floor.itemInfo, floor.itemCount.ElementAtOrDefault(part), isTaskBox: false);
        CreateBoxes(floor.taskItem, floor.taskCount.ElementAtOrDefault(part), isTaskBox: true);
        CreateNPC();
    }

    protected override void OnFrame()
    {
        if (!isOpen || floor.CD.ElementAtOrDefault(part) != ByTheClock) return;
        if ((sinceLastZombie += Time.Delta) <= floor.time.ElementAtOrDefault(part)) return;

        sinceLastZombie = 0;
        CreateMonster();
    }

    private static ObjectTemplate Prop(int id) => Resources.Load<ObjectTemplate>(PrefabConfig.Instance.GetPrefabInfoById(id)!.path)!;

    private DropRange[] RangesCalled(string name) =>
    [
        .. (SceneObject.Find("RoomBase")?.GetComponentsBelow<Collider>() ?? [])
            .Where(area => area.SceneObject.Name.Contains(name))
            .Select(DropRange.Of),
    ];

    private Vector2 PlaceIn(DropRange[] ranges, int turn) =>
        new(ranges[turn % ranges.Length].GetRandomPos().X, Transform.Position.Y + AboveTheFloor);

    /// <summary>Removes the light switch and the chests, which only the survival game uses.</summary>
    private void ClearOut()
    {
        SceneObject.Find("Switch")?.SetActive(false);
        List<Component> chests =
            [.. SceneObject.GetComponentsBelow<SceneChestBox>(), .. SceneObject.GetComponentsBelow<SceneRandomLookChestBox>()];
        placesOfChests = new(chests.Select(chest => chest.Transform.Position.X).Distinct());
        foreach (var chest in chests) chest.SceneObject.SetActive(false);
    }

    /// <summary>A random place far from other things: the best of a few tries.</summary>
    private Vector2 FreePlaceIn(DropRange[] ranges) => Enumerable.Range(0, 12).Select(turn => PlaceIn(ranges, turn))
        .MaxBy(tried => takenPlaces.Select(taken => MathF.Abs(taken - tried.X)).DefaultIfEmpty().Min());

    /// <summary>Puts a thing into the room, if possible in the place of a removed chest, where it covers no scenery.</summary>
    private SceneObject PutDown(ObjectTemplate thing)
    {
        if (!placesOfChests.TryDequeue(out var x)) x = FreePlaceIn(zombieDropRange).X;
        takenPlaces.Add(x);
        return thing.Copy(SceneObject, Transform.PointToLocal(Transform.Position with { X = x }));
    }

    private void CreateTable()
    {
        if (floor.table.ElementAtOrDefault(part) is not { count: > 0 } row) return;
        table = PutDown(Prop(Dungeon.GetPoolInfoById(row.pool)!.other[0])).GetComponent<TableUI>()!;
        table.usesLeft = row.count;
    }

    private void CreateBoxes(BoxItemInfo[] kinds, int count, bool isTaskBox)
    {
        if (kinds.Length == 0) return;
        for (var i = 0; i < count; i++)
        {
            var kind = kinds.ElementAtOrDefault(i) ?? kinds[0];
            var box = PutDown(Prop(Dungeon.GetBoxInfoById(kind.boxId)!.prefab)).AddComponent<BoxUI>();
            (box.boxItemInfo, box.isTaskBox) = (kind, isTaskBox);
        }
    }

    private void CreateNPC()
    {
        if (floor.npc.ElementAtOrDefault(part) is not { } people) return;

        var ranges = RangesCalled("NpcDropArea") is { Length: > 0 } own ? own : zombieDropRange;
        for (var i = 0; i < people.count; i++)
        {
            var row = CharacterConfig.Instance.GetNpcInfoById(Dungeon.GetRandomNPCIdByPoolId(people.pool))!;
            var npc = CreateActor(row, FreePlaceIn([ranges[i % ranges.Length]]));
            npc.guid = EntityMgr.Instance.AddNpcEntity(npc.SceneObject);
        }
    }

    private void CreateZombie(Vector2 place)
    {
        var row = CharacterConfig.Instance.GetZombiesInfoById(Dungeon.GetRandomZombiesIdByPoolId(Zombies.pool))!;
        var zombie = CreateActor(row, place);
        (zombie.RoomLevel, zombie.bornRoom) = (row.level, SceneObject);
        // Only templates from updates have this component.
        if (zombie.GetComponent<ZombieFacade>() is { } plain) plain.RoomLevel = row.level;
        zombie.guid = EntityMgr.Instance.AddZombieEntity(zombie.SceneObject);
    }

    private ZombieObjectHolder CreateActor(EntityAttribute row, Vector2 place)
    {
        var actor = MetaPrefabPath.instance.GetTemplate(row.model)!.Copy(actorRoot, actorRoot.Transform.PointToLocal(place));
        var holder = actor.GetComponent<ZombieObjectHolder>()!;
        holder.entityInfo = row;
        return holder;
    }

    /// <summary>Lets one more zombie break through the floor, if there are any left for this part.</summary>
    private void CreateMonster()
    {
        if (risenZombies >= floor.count.ElementAtOrDefault(part)) return;
        risenZombies++;
        if (!CanDrop || Zombies.pool < 1 || CombatMgr.Instance.IsFinish) return;

        var place = PlaceIn(zombieDropRange, risenZombies);
        Resources.Load<ObjectTemplate>(GlobalConfig.ZOMBIE_SHOW_EFFECT)!.Copy(actorRoot, actorRoot.Transform.PointToLocal(place));
        this.TweenNothing(SecondsToRise).Then(() =>
        {
            if (!CombatMgr.Instance.IsFinish) CreateZombie(place);
        });
    }

    private void ZombieDieNotify(ZombieObjectHolder zombie)
    {
        if (zombie.bornRoom == SceneObject) CreateMonster();
    }

    private void UseTableNotify()
    {
        if (table == null || --table.usesLeft > 0) return;

        Prop(BrokenTable).Copy(SceneObject, table.Transform.LocalPosition);
        table.SceneObject.Destroy();
        table = null;
    }
}
