namespace KeepTheLamp;

/// <summary>Those of the dead who harm the house by standing inside it. Only so many count: the most harmful.</summary>
public sealed class Intruders
{
    private readonly Dictionary<int, short> harmByGuid = [];

    public bool Contains(int guid) => harmByGuid.ContainsKey(guid);

    /// <summary>Where the house is full, it takes the place of a weaker one.</summary>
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
