namespace KeepTheLamp;

/// <summary>Counts the zombies that have to be killed to win the airport fight.</summary>
public sealed class AirMgr : Singleton<AirMgr>
{
    private readonly Dictionary<int, SceneObject> zombieList = [];
    private int lastId;

    /// <summary>How many zombies have to be killed to win. They needn't be bosses.</summary>
    public int BossCount => AirConfig.Instance.BossCount;

    public int LeftBossCount { get; private set; }

    /// <summary>Begins to count anew.</summary>
    public void Clear()
    {
        zombieList.Clear();
        LeftBossCount = BossCount;
    }

    /// <returns>The key of the zombie.</returns>
    public int AddZombieEntity(SceneObject zombie)
    {
        zombieList[++lastId] = zombie;
        return lastId;
    }

    public void RemoveEntity(SceneObject fallen)
    {
        if (GlobalConfig.IsSurvival
            && fallen.GetComponent<ZombieObjectHolder>() is { SpecialZombie.sceneId: SpecialZombiesInfo.Airport } holder)
            RemoveZombieEntity(holder.guid);
    }

    /// <summary>Removes a killed zombie. After the last one the fight is won, if the hero is alive.</summary>
    private void RemoveZombieEntity(int key)
    {
        if (zombieList.Remove(key) && --LeftBossCount == 0 && Current.Vitals.currentBlood > 0)
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.FINAL_FIGHT_END);
    }
}
