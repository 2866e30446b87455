namespace KeepTheLamp;

/// <summary>Something that the hero has found in a fight of the story mode.</summary>
public sealed class CombatItemInfo
{
    public int id;
    public int count;

    /// <summary>Where in the world it was found.</summary>
    public Vector2 pos;

    /// <summary>Whether the goal of the place asks for it. Then it isn't taken home.</summary>
    public bool isTask;
}
