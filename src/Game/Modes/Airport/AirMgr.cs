namespace KeepTheLamp;

/// <summary>Counts those of the airport's dead who have to fall before the runway is won.</summary>
public sealed class AirMgr : Singleton<AirMgr>
{
    private readonly Dictionary<int, SceneObject> zombieList = [];
    private int GIndex;

    public int BossCount => AirConfig.Instance.BossCount;

    public int LeftBossCount { get; private set; }

    /// <summary>Nobody has come yet, and nobody has fallen.</summary>
    public void Clear()
    {
        zombieList.Clear();
        LeftBossCount = BossCount;
    }

    /// <returns>Its key from now on.</returns>
    public int AddZombieEntity(SceneObject zombie)
    {
        zombieList[++GIndex] = zombie;
        return GIndex;
    }

    public void RemoveEntity(SceneObject fallen)
    {
        if (GlobalConfig.IsSurvival
            && fallen.GetComponent<ZombieObjectHolder>() is { SpecialZombie.sceneId: SpecialZombiesInfo.Airport } holder)
            RemoveZombieEntity(holder.guid);
    }

    /// <summary>The fight is won once, and only by somebody who has lived to see it.</summary>
    private void RemoveZombieEntity(int key)
    {
        if (zombieList.Remove(key) && --LeftBossCount == 0 && Current.Vitals.currentBlood > 0)
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.FINAL_FIGHT_END);
    }
}
