namespace KeepTheLamp;

/// <summary>The zombies and people of the story mode.</summary>
public sealed class CharacterConfig : TableReader<CharacterConfig>
{
    public NpcInfo[] NPC = [];
    public ZombiesInfo[] zombies = [];

    public void Initialize(string json) => Read("Zombies", json);

    public ZombiesInfo? GetZombiesInfoById(int id) => zombies.At(id - 1, "===============");

    public NpcInfo? GetNpcInfoById(int id) => NPC.At(id - 1, "===============");

    /// <summary>Finds a row by its own id, not by its place in the table.</summary>
    public ZombiesInfo? GetZombiesInfoByEqualID(int id) => Array.Find(zombies, row => row.ID == id);
}

public sealed class NpcInfo : EntityAttribute
{
    public string name { get => Phrases.Say(field); set; } = "";
    public int talkId;
    [Unread] public short prize;
}

public sealed class ZombiesInfo : EntityAttribute
{
    [Unread] public string diffculty = "";
    public int level;
    /// <summary>How many things its body holds, drawn from the pool <see cref="prize"/>.</summary>
    public int amount;
    /// <summary>1: a boss, which stays on its floor.</summary>
    public short boss;
    /// <summary>1: a boss that follows from floor to floor once it has seen the hero.</summary>
    public short T_boss;
    public short prize;
    /// <summary>1: it wears metal, which rings when it is hit.</summary>
    public int mental;
}
