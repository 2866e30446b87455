namespace KeepTheLamp;

/// <summary>The damage of thrown things in the story mode, which comes from the table of items.</summary>
public static class StoryThrow
{
    // The ids of the items
    public const int Grenade = 1, FireBottle = 2, Nails = 3, GlowStick = 6;

    /// <summary>The factor for the damage; for a glow stick, the seconds for which it shines.</summary>
    public static float ValueOf(int item) => ItemConfig.Instance.GetItemInfoById(item)!.effect[0].value;

    /// <summary>The damage of a grenade, or of each second in a fire or on nails.</summary>
    public static int Damage(int item, int attack) => Utile.RoundToInt(attack * ValueOf(item));

    /// <summary>The same with the hero's present attack. Null in the other modes, or if the hero hasn't thrown it.</summary>
    public static int? Damage(int item, SceneObject? thrower) =>
        GlobalConfig.IsStoryMode && thrower != null && thrower == HeroMgr.Instance.HeroEntity
            ? Damage(item, Current.Hero.Attack)
            : null;
}
