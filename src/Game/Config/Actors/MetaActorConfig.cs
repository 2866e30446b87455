namespace KeepTheLamp;

/// <summary>The zombies, bosses and people of the survival game, with their health and attack.</summary>
public sealed class MetaActorConfig : MetaTable<MetaActorConfig>
{
    private const string BossMark = "B00";

    private Dictionary<string, MetaActorInfo> actors = [];

    public MetaActorInfo[] actorList = [];

    /// <summary>The bosses by the day from which they walk the map.</summary>
    public Dictionary<int, List<MetaActorInfo>> BossInfo { get; private set; } = [];

    public void Initialize(string json)
    {
        Read("ActorConfig", json);
        actors = actorList.ToDictionary(actor => actor.ID);
        BossInfo = actorList
            .Where(actor => actor.showDay != 0 && actor.ID.Contains(BossMark, StringComparison.Ordinal))
            .GroupBy(boss => (int)boss.showDay)
            .ToDictionary(day => day.Key, day => day.ToList());
    }

    public MetaActorInfo? GetActorInfo(string id)
    {
        if (actors.TryGetValue(id, out var actor)) return actor;

        Log.Error("Can't get actor meta info with ID: " + id);
        return null;
    }
}

public sealed class MetaActorInfo
{
    public string ID = "";

    /// <summary>Name of the actor's object template.</summary>
    public string prefabID = "";

    /// <summary>What the actor costs from a building's enemy budget.</summary>
    public int enemyValue;

    public int blood;
    public int attack;
    public int dropChestPercent;
    public string dropMissionItemID = "";

    /// <summary>Above 0 it replaces the built-in speed.</summary>
    public float moveSpeed;

    public short showDay;
    public int mental;
}
