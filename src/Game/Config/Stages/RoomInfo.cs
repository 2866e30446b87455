namespace KeepTheLamp;

/// <summary>
/// One floor, made of parts that stand side by side. The lists run along <see cref="structure"/>: entry 2 belongs to
/// the third part, and a missing entry means none.
/// </summary>
public sealed class RoomInfo
{
    public int ID;
    /// <summary>The parts from left to right, as ids of <see cref="RoomPrefabInfo"/>.</summary>
    public int[] structure = [];
    /// <summary>How many boxes a part gets. Each part takes them from the front of <see cref="itemInfo"/>.</summary>
    public int[] itemCount = [];
    public BoxItemInfo[] itemInfo = [];
    public RoomItemInfo[] npc = [];
    public int[] taskCount = [];
    public BoxItemInfo[] taskItem = [];
    public RoomItemInfo[] zombie = [];
    /// <summary>The repair tables, and how often each can be used.</summary>
    public RoomItemInfo[] table = [];
    /// <summary>1: more zombies come after a time. Otherwise a new one comes only for each that was killed.</summary>
    public int[] CD = [];
    /// <summary>The part that the lift is made of.</summary>
    public int stairs;
    /// <summary>The seconds between two zombies that come after a time.</summary>
    public int[] time = [];
    /// <summary>How many more zombies can come.</summary>
    public int[] count = [];
}

/// <summary>How many things are drawn from a pool.</summary>
public sealed class RoomItemInfo
{
    public short count;
    public short pool;
}

/// <summary>A kind of box and the pool that fills it.</summary>
public sealed class BoxItemInfo
{
    public short boxId;
    public short pool;
}

/// <summary>A part of which floors are made.</summary>
public sealed class RoomPrefabInfo
{
    public int ID;
    [Unread] public string name = "";
    /// <summary>The template of the part.</summary>
    public string room_list = "";
    public int size;
}
