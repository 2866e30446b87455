namespace KeepTheLamp;

// Groups of zombies that appear around the hero.
public static partial class GameLogicUtils
{
    private const float DistanceToHero = 10;
    private const float HighestStep = 0.5f;

    private static readonly List<RayHit> ground = Scenes.ScratchList<RayHit>();

    /// <summary>Zombies come running from one side, if there is a way from there to the player.</summary>
    public static List<ZombieObjectHolder> CreateZombieWaveOnScene(int min, int max, string[] idArray)
    {
        if (Tools.Instance.GetPlayer() is not { } player) return [];

        CreateZomieCommingEffectOnScene();
        var count = Dice.Range(min, max);
        var away = new Vector2(Dice.Range(0f, 1f) > 0.5f ? DistanceToHero : -DistanceToHero, 0);
        var place = isDropPosAvailable(player.Position, player.Position + away) ? player.Position + away : player.Position - away;
        if (!isDropPosAvailable(player.Position, place)) return [];

        var wave = new List<ZombieObjectHolder>();
        for (var i = 0; i < count; i++)
        {
            var kind = MetaPrefabPath.instance.GetTemplate(GeneralUtils.GetRandomElementInArray(idArray)!);
            if (kind != null) wave.Add(kind.Copy(localPosition: place).GetComponent<ZombieObjectHolder>()!);
        }
        foreach (var zombie in wave) zombie.Hunt();
        return wave;
    }

    /// <summary>Warns the player that zombies are coming. The story mode has no warning.</summary>
    public static void CreateZomieCommingEffectOnScene()
    {
        if (GlobalConfig.IsStoryMode || SceneObject.FindActive("Canvas/GUIEffectRoot") is not { } root) return;

        QuillBoxFacade.RES?.GetRes<ObjectTemplate>("Prefab/FX/ZombieComing/ZombieComing", logError: true)?.Copy(root);
        SoundManger.instance.PlayFX(SoundManger.FX.ZombieComing);
    }

    /// <summary>Whether a place has ground at about the player's height, with no wall between it and the player.</summary>
    public static bool isDropPosAvailable(Vector2 playerPos, Vector2 pos)
    {
        var towardsPlayer = playerPos.X > pos.X ? Vector2.UnitX : -Vector2.UnitX;
        return Meets(pos, -Vector2.UnitY) is { } floor && Math.Abs(floor.Point.Y - playerPos.Y) <= HighestStep
            && Meets(pos, towardsPlayer)?.Part.Tag != GlobalConfig.TAG_WALL;
    }

    private static RayHit? Meets(Vector2 start, Vector2 direction)
    {
        Physics.CastRay(start, direction, DistanceToHero, Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK), ground);
        return ground.Count > 0 ? ground[0] : null;
    }
}
