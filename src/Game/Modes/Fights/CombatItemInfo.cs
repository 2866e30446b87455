namespace KeepTheLamp;

/// <summary>Something found in a fight of the story mode.</summary>
public sealed class CombatItemInfo
{
    public int id;
    public int count;
}
