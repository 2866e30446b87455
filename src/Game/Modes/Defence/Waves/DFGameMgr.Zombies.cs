namespace KeepTheLamp;

// The zombies of the night: those in the scene, those still to come, and the bodies.
public sealed partial class DFGameMgr
{
    private readonly List<SceneZombieDiedChest> allChestList = [];
    private int lastId;

    /// <summary>All living zombies in the scene, by their <see cref="ZombieObjectHolder.guid"/>.</summary>
    public Dictionary<int, SceneObject> zombieList { get; } = [];

    /// <summary>Whether all zombies of the night have come.</summary>
    public bool UpdateZombieFinish { get; private set; }

    /// <summary>How many waves have begun to come.</summary>
    public int CurWave { get; private set; }

    /// <summary>How many zombies are left, with those still to come.</summary>
    public int ZombieLeft { get; private set; }

    /// <summary>Seconds from the beginning of a pause to the next wave; 0 during a wave.</summary>
    public int WaveCountDown { get; private set; }

    /// <returns>Its <see cref="ZombieObjectHolder.guid"/>.</returns>
    public int AddZombieEntity(SceneObject zombie)
    {
        zombieList[++lastId] = zombie;
        defendStatisticsData.TotalZombie++;
        return lastId;
    }

    public void RemoveZombieEntity(int key)
    {
        if (zombieList.Remove(key)) DelegateMgr.Instance.dFZombieDie.Send(key);
    }

    /// <summary>Removes a killed zombie. After the last one the night is won.</summary>
    public void RemoveEntity(SceneObject fallen)
    {
        if (fallen.GetComponent<ZombieObjectHolder>() is not { } holder || !zombieList.ContainsKey(holder.guid)) return;

        defendStatisticsData.KillCount++;
        RemoveZombieEntity(holder.guid);
        RemoveSaveHouseZombies(holder.guid);
        UpdatePatrolInHouseZombies(holder.guid, isCome: false);
        SetZombieLeftNumber(ZombieLeft - 1);
        CheckIsWin(fallen.Transform);
    }

    /// <summary>To be called after the last wave, even if it had no zombies.</summary>
    public void FinishSpawning()
    {
        UpdateZombieFinish = true;
        CheckIsWin(Tools.Instance.GetPlayer()!);
    }

    public void KillAllZombies() => EntityMgr.Instance.Kill(zombieList.Values);

    public void SetWaveCount(int wave)
    {
        CurWave = Math.Max(CurWave, wave);
        Announce(DefendUIUpdateType.WaveUpdate);
    }

    public void SetWaveCountDown(int time)
    {
        WaveCountDown = time;
        DelegateMgr.Instance.onDefendTimeUpdate.Send();
    }

    public void SetZombieLeftNumber(int count)
    {
        ZombieLeft = Math.Max(0, count);
        Announce(DefendUIUpdateType.ZombieNumUpdate);
    }

    public void AddChest(SceneZombieDiedChest chest) => allChestList.Add(chest);

    /// <summary>Whether there are bodies left to search.</summary>
    public bool CheckHaveChest() => allChestList.Exists(chest => chest != null && !chest.IsEmptied);

    private void CheckIsWin(Transform lastSeen)
    {
        if (UpdateZombieFinish && zombieList.Count == 0) PlayEndSlowMotion(lastSeen, isWin: true);
    }
}
