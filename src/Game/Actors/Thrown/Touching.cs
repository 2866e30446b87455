namespace KeepTheLamp;

/// <summary>Finds the actors that touch a fire, a trap or a flying bottle.</summary>
public static class Touching
{
    private const int MostVictims = 10;

    private static readonly int actors = Layers.Mask(GlobalConfig.LAYER_ACTOR);
    private static readonly List<Collider> found = Scenes.ScratchList<Collider>();

    public static bool Touches(this Collider area, string tag)
    {
        area.FindTouching(actors, found);
        foreach (var actor in found)
        {
            if (actor.Whole.Tag == tag) return true;
        }
        return false;
    }

    public static void HitAll(this Collider area, string tag, HitInfoData hit)
    {
        area.FindTouching(actors, found);
        var victims = new Victims(GameLogicUtils.HIT_TYPE.ALL);
        victims.AddRange(found.Select(actor => actor.Whole).Where(actor => actor.Tag == tag).Distinct().Take(MostVictims));
        victims.Hit(hit);
    }
}
