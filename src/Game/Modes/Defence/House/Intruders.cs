namespace KeepTheLamp;

/// <summary>
/// The zombies that count as being in the house: only a limited number, those that do the most damage. They stay inside when they have no
/// target.
/// </summary>
public sealed class Intruders
{
    private readonly Dictionary<int, short> harmByGuid = [];

    public bool Contains(int guid) => harmByGuid.ContainsKey(guid);

    /// <summary>Adds a zombie. If there is no room, it replaces a weaker one.</summary>
    public void Admit(ZombieObjectHolder zombie, int room)
    {
        if (Contains(zombie.guid)) return;

        var harm = ((DFZombies)zombie.entityInfo!).bleed[0].val;
        if (harmByGuid.Count < room || PushOutWeakerThan(harm)) harmByGuid[zombie.guid] = harm;
    }

    public void Remove(int guid) => harmByGuid.Remove(guid);

    public void Clear() => harmByGuid.Clear();

    private bool PushOutWeakerThan(short harm)
    {
        foreach (var (guid, itsHarm) in harmByGuid)
        {
            if (itsHarm < harm) return harmByGuid.Remove(guid);
        }
        return false;
    }
}
