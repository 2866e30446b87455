namespace KeepTheLamp;

/// <summary>
/// How fast each actor of the survival game moves, and how far it sees and reaches. A speed in the actor table replaces the one here,
/// except for heroes.
/// </summary>
public sealed class MetaActorAttributeFacade
{
    private readonly List<MetaActorAttributeData> actors = [];

    static MetaActorAttributeFacade() => StartValues.Keep(typeof(MetaActorAttributeFacade));

    private MetaActorAttributeFacade()
    {
        AddHero("Coach", GameVariable.CoachMoveSpeed, hitRange: 0.78f);
        AddHero("David", GameVariable.DavidMoveSpeed, hitRange: 0.45f);
        AddHero("RedGril", GameVariable.RedGirlMoveSpeed, hitRange: 0.45f);

        // People begin with NPC, zombies with Z, bosses with B.
        Add("NPC01", speed: 2.4f, hitRange: 0.45f, chase: 10, view: 5, attack: 4);
        Add("NPC02 NPC03 NPC04 NPC05 NPC06 NPC07", 2.4f, 0.45f, 10, 5, 1);
        Add("NPC08 NPC09", 2.4f, 0.45f, 10, 5, 4);
        Add("NPC10 NPC11 NPC12 NPC13 NPC14", 2.4f, 0.45f, 10, 5, 1);
        Add("NPC15", 2.4f, 0.45f, 7, 5, 8);
        Add("NPC15A", 2.4f, 0.45f, 7, 5, 1);
        Add("NPC16 NPC17 NPC17A NPC18 NPC18A", 2.4f, 0.45f, 10, 5, 1);

        Add("Z001", 1.5f, 0.45f, 10, 5, 1.5f);
        Add("Z002", 1.5f, 0.45f, 20, 5, 1.5f);
        Add("Z003", 1, 0.45f, 20, 5, 1.5f);
        Add("Z004", 0.5f, 0.45f, 20, 5, 1.5f);
        Add("Z005", 2.8f, 0.29f, -1, 2, 1.5f);
        Add("Z006", 3.2f, 0.45f, -1, 5, 1.5f);
        Add("Z007", 3, 0.45f, -1, 5, 1.5f);
        Add("Z008", 2, 0.45f, -1, 5, 1.5f);
        Add("Z009", 3.5f, 0.45f, -1, 5, 1.5f);
        Add("Z010", 1.7f, 0.45f, -1, 5, 1.5f);
        Add("Z011", 1.1f, 0.45f, 10, 10, 8);
        Add("Z012", 3, 0.45f, 20, 4, 1.5f);
        Add("Z013", 1, 0.45f, 20, 5, 1.5f);
        Add("Z014", 3, 0.45f, 20, 5, 1.5f);
        Add("Z015 Z016 Z017", 2.8f, 0.29f, -1, 2, 1.5f);
        Add("Z018", 1.8f, 0.45f, 15, 7, 5);
        Add("Z019 Z020 Z021", 1.2f, 0.45f, 10, 5, 1.6f);
        Add("Z022", 3.2f, 0.45f, -1, 5, 1.5f);

        // The zombies of the airport, which see from one end of the runway to the other.
        Add("FZ001 FZ002", 1.5f, 0.45f, -1, 20, 1.5f);
        Add("FZ003", 1, 0.45f, -1, 20, 1.5f);
        Add("FZ004", 0.5f, 0.45f, -1, 20, 1.5f);
        Add("FZ005", 2.8f, 0.29f, -1, 20, 1.5f);
        Add("FZ006", 3.2f, 0.45f, -1, 20, 1.5f);
        Add("FZ010", 1.7f, 0.45f, -1, 20, 1.5f);
        Add("FZ011", 1.1f, 0.45f, -1, 20, 8);
        Add("FZ012", 3, 0.45f, -1, 20, 1.5f);
        Add("FZ013", 1, 0.45f, -1, 20, 1.5f);
        Add("FZ014", 3, 0.45f, -1, 20, 1.5f);

        Add("B001", 0.8f, 0.45f, -1, 20, 1.5f);
        Add("B002 B003", 1.5f, 0.45f, -1, 20, 1.5f);
        Add("B004", 1.5f, 0.45f, -1, 20, 3);
        Add("B005 B006", 1.5f, 0.45f, -1, 20, 1.5f);
        Add("B007", 1.9f, 0.45f, -1, 20, 1.8f);
        Add("B001a", 0.9f, 0.45f, -1, 20, 1.5f);
        Add("B002a B003a", 1.7f, 0.45f, -1, 20, 1.5f);
        Add("B004a", 1.7f, 0.45f, -1, 20, 3);
        Add("B005a", 1.7f, 0.45f, -1, 20, 1.5f);
    }

    /// <summary>Made at its first use, which has to come after the tables are read: it takes speeds from them.</summary>
    public static MetaActorAttributeFacade instance => field ??= new MetaActorAttributeFacade();

    public MetaActorAttributeData? GetMetaByID(string id)
    {
        var meta = actors.Find(actor => actor.metaID == id);
        if (meta == null) Log.Error($"No actor is called \"{id}\" (StfbOowPvguobNQb).");
        return meta;
    }

    private void AddHero(string id, float speed, float hitRange) =>
        actors.Add(new MetaActorAttributeData { metaID = id, moveSpeed = speed, hitPhysicTestRange = hitRange });

    private void Add(string ids, float speed, float hitRange, float chase, float view, float attack)
    {
        foreach (var id in ids.Split(' '))
        {
            actors.Add(new MetaActorAttributeData
            {
                metaID = id,
                moveSpeed = MetaActorConfig.instance.GetActorInfo(id) is { moveSpeed: > 0 } row ? row.moveSpeed : speed,
                hitPhysicTestRange = hitRange,
                chaseRange = chase,
                viewRange = view,
                attackRange = attack,
            });
        }
    }
}

public sealed record MetaActorAttributeData
{
    public const int LEFT = 1;
    public const int RIGHT = 2;

    public string metaID = "";

    /// <summary>The side to which the actor looks in its pictures.</summary>
    public int originalFaceTo = RIGHT;

    public float moveSpeed;
    public float hitPhysicTestRange;

    /// <summary>How far it follows the hero; -1 for any distance.</summary>
    public float chaseRange;

    public float viewRange;
    public float attackRange;
}
