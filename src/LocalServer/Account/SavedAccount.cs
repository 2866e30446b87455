namespace KeepTheLamp.LocalServer;

/// <summary>
/// What the game changes in its own save without asking, and gets back at the next login. Unlocked things go by the
/// shop offers that unlock them.
/// </summary>
public sealed class SavedAccount
{
    public bool hasPlayed;
    public int diamonds;
    public int coins;
    public int boxes;
    public List<string> unlocks = [];
    public Dictionary<string, int> items = [];
    public Dictionary<string, int> skills = [];
}
