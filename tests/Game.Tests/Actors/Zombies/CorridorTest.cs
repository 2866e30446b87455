namespace KeepTheLamp.Tests.Actors;

/// <summary>Two bare floors of a building, with a decoy in the hero's place at (0, 0).</summary>
public abstract class CorridorTest : LoggedInTest
{
    protected const float Upstairs = GlobalConfig.SCENE_ROOM_HEIGHT;

    protected Decoy hero;
    protected BuildingVo building;

    [SetUp]
    public void BuildCorridor()
    {
        game.NewRun().GoElsewhere();
        Current.Map.CurrentEnterBuildVo = building = new BuildingVo { metaBuildingType = "School" };
        foreach (var y in new[] { 0, Upstairs }) Block(new Vector2(0, y - 0.6f), new Vector2(200, 1));
        hero = Decoy.Make(Vector2.Zero);
        Current.Player.PlayerEntity = hero.SceneObject;
    }

    protected static SceneObject Block(Vector2 middle, Vector2 size, string tag = "", string layer = GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK)
    {
        var block = new SceneObject("Block") { Tag = tag, Layer = Layers.Number(layer), Transform = { Position = middle } };
        block.AddComponent<BoxCollider>().size = size;
        return block;
    }

    /// <summary>Puts a zombie on the floor. It wakes in the next frame.</summary>
    public static ZombieObjectHolder Put(string kind, float x, float y = 0)
    {
        var template = MetaPrefabPath.instance.GetTemplate(kind)!;
        var zombie = template.Copy(localPosition: new Vector2(x, y)).GetComponent<ZombieObjectHolder>()!;
        if (!zombie.isBoss) return zombie;

        var record = new ActorVo { blood = 500, maxBlood = 500 };
        record.TakePlaceOf(zombie.Transform);
        zombie.ReCreateByVo(record);
        return zombie;
    }

    protected void Strike(ZombieObjectHolder zombie, int damage) =>
        zombie.OnReceiveHitInfo(new HitInfoData { attacker = hero.SceneObject, attackValue = damage });

    protected static string StateOf(ZombieObjectHolder zombie) => zombie.GetComponent<Animator>()!.StateName;
}
