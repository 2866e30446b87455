namespace KeepTheLamp;

/// <summary>In the story mode a thrown thing is as strong as its row of the item table says.</summary>
public static class StoryThrow
{
    public const int Grenade = 1, FireBottle = 2, Nails = 3, GlowStick = 6;

    public static float ValueOf(int item) => ItemConfig.Instance.GetItemInfoById(item)!.effect[0].value;

    /// <summary>A multiple of the hero's attack. None in the other modes, or when somebody else has thrown it.</summary>
    public static int? Damage(int item, SceneObject? thrower) =>
        GlobalConfig.IsStoryMode && thrower != null && thrower == HeroMgr.Instance.HeroEntity
            ? Utile.RoundToInt(Current.Hero.Attack * ValueOf(item))
            : null;
}
