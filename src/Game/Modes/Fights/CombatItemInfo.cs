namespace KeepTheLamp;

/// <summary>Something found in a fight of the story mode.</summary>
public sealed class CombatItemInfo
{
    public int id;
    public int count;

    /// <summary>Where in the world it was found.</summary>
    public Vector2 pos;

    /// <summary>The checkpoint asks for it. It isn't taken home.</summary>
    public bool isTask;
}
