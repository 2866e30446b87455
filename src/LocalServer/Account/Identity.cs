namespace KeepTheLamp.LocalServer;

/// <summary>What the player is called, and what he has told about himself.</summary>
internal sealed class Identity : Topic
{
    public string name = "";
    public int renames;
    public int age;
    public bool[] rewards = new bool[2];
}
