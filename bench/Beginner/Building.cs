namespace KeepTheLamp.Bench.Beginner;

/// <summary>A building to be searched, with whoever is still inside.</summary>
public sealed class Building(string id, Tile tile)
{
    private const float TilesPerRoom = 1.6f;
    private const float ChestsPerRoom = 1.25f;

    // Out of ten; what a building is known for has a few more of its own.
    private static readonly string[] kinds = ["Box1", "Box1", "Box1", "Box1", "Box1", "Box1", "FoodBox1", "FoodBox1", "WeaponBox1", "MedicalBox1"];

    private readonly MetaSceneGenerateBuildingInfo row = MetaSceneGenerate.instance.GetBuildingInfoByID(id);
    private readonly Queue<MetaActorInfo> dead = [];
    private int deadAtFirst;
    private int chestsAtFirst;

    public Tile Tile => tile;

    public int Level => row.level;

    public int ChestsLeft { get; private set; } = 1;

    /// <summary>The next one between the player and a chest: they stand evenly about.</summary>
    public MetaActorInfo? InTheWay => dead.Count * chestsAtFirst > deadAtFirst * (ChestsLeft - 1) ? dead.Peek() : null;

    /// <summary>People and chests are drawn when somebody first goes in.</summary>
    public void Enter(int day)
    {
        if (chestsAtFirst > 0) return;

        var layout = row.GetRandomBuildingTemplate()!;
        ChestsLeft = chestsAtFirst = Math.Max(1, (int)(Tiles(layout) / TilesPerRoom * ChestsPerRoom));
        for (var budget = layout.enemyValue + GameValueConfig.Instance.GetZombieNumEnhanceValueByDay(day); budget > 0; budget -= dead.Last().enemyValue)
            dead.Enqueue(MetaActorConfig.instance.GetActorInfo(GeneralUtils.GetRandomElementInArray(row.enemyIDList)!)!);
        deadAtFirst = dead.Count;
    }

    /// <summary>Nobody comes back for the rest.</summary>
    public void Forget() => ChestsLeft = 0;

    /// <returns>What was in the pockets.</returns>
    public List<MetaCombineInfo> RemoveNext() =>
        Dice.Range(0, 100) < dead.Dequeue().dropChestPercent ? MetaItemDropConfig.instance.Roll(id + "_ZombieDrop1") : [];

    public List<MetaCombineInfo> OpenChest()
    {
        ChestsLeft--;
        return MetaItemDropConfig.instance.Roll($"{id}_{kinds[Dice.Range(0, kinds.Length)]}");
    }

    private static int Tiles(MetaSceneGenerateBuildingTemplateInfo layout)
    {
        if (!layout.IsRandom())
        {
            var template = Array.Find(MetaBuildingTemplateConfig.instance.allMapInfoList, template => template.name == layout.key);
            return template == null ? 0 : (template.width - 1) * template.height;
        }

        layout.GetRandomTypeBuildingSize(out var width, out var floors, out _);
        return (width - 1) * floors;
    }
}
