namespace KeepTheLamp;

/// <summary>
/// A list from which things are drawn at random, each id equally likely. One that stands here twice comes twice as often.
/// </summary>
public sealed class PoolInfo
{
    public int ID;
    public int[] zombies = [];
    public int[] supplies = [];
    public int[] NPC = [];
    /// <summary>Templates, as ids of the table "PrefabPath".</summary>
    public int[] other = [];
}

/// <summary>A box holds <see cref="min"/> to <see cref="max"/> things.</summary>
public sealed class BoxInfo
{
    public short ID;
    public short min;
    public short max;
    /// <summary>Its template, as an id of the table "PrefabPath".</summary>
    public short prefab;
}
