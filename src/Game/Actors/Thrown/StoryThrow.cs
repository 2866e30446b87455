namespace KeepTheLamp;

/// <summary>The damage of thrown things in the story mode, which comes from the table of items.</summary>
public static class StoryThrow
{
    // The ids of the items
    public const int Grenade = 1, FireBottle = 2, Nails = 3, GlowStick = 6;

    /// <summary>The factor for the damage; for a glow stick, the seconds for which it shines.</summary>
    public static float ValueOf(int item) => ItemConfig.Instance.GetItemInfoById(item)!.effect[0].value;

    /// <summary>The damage, a multiple of the hero's attack. Null in the other modes, or if the hero hasn't thrown it.</summary>
    public static int? Damage(int item, SceneObject? thrower) =>
        GlobalConfig.IsStoryMode && thrower != null && thrower == HeroMgr.Instance.HeroEntity
            ? Utile.RoundToInt(Current.Hero.Attack * ValueOf(item))
            : null;
}
