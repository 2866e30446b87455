namespace KeepTheLamp;

/// <summary>The list of all zombies and people in the scene, by their numbers. It tells the present mode when one dies.</summary>
public sealed partial class EntityMgr : SingletonComponent<EntityMgr>
{
    private readonly Dictionary<int, SceneObject> zombieList = new(50);
    private readonly Dictionary<int, SceneObject> npcList = new(10);
    private int index;

    /// <summary>The zombies that haven't been killed.</summary>
    public IReadOnlyCollection<SceneObject> Zombies => zombieList.Values;

    public IReadOnlyCollection<SceneObject> Npcs => npcList.Values;

    /// <returns>Its <see cref="ZombieObjectHolder.guid"/>.</returns>
    public int AddZombieEntity(SceneObject zombie) => Add(zombieList, zombie);

    /// <returns>Its <see cref="ZombieObjectHolder.guid"/>.</returns>
    public int AddNpcEntity(SceneObject npc) => Add(npcList, npc);

    public void RemoveZombieEntity(int key) => zombieList.Remove(key);

    public void RemoveNpcEntity(ZombieObjectHolder holder) => npcList.Remove(holder.guid);

    /// <summary>To be called when a zombie or person has died.</summary>
    public void RemoveEntity(SceneObject fallen)
    {
        if (GlobalConfig.IsDefenceNight) DFGameMgr.Instance.RemoveEntity(fallen);
        if (GlobalConfig.IsAtAirport) AirMgr.Instance.RemoveEntity(fallen);
        if (!GlobalConfig.IsStoryMode || fallen.GetComponent<ZombieObjectHolder>() is not { } holder) return;
        DelegateMgr.Instance.zombieDieNotify.Send(holder);
        RemoveZombieEntity(holder.guid);
        RemoveNpcEntity(holder);
        if (holder.entityInfo is ZombiesInfo row) HandlerDropItem(row, fallen.Transform.Position);
        CombatMgr.Instance.CheckAndHandlerFinish(holder);
    }

    /// <summary>Kills all zombies in the next frame. They don't count as kills of the hero.</summary>
    public void KillAllZombies() => Kill(zombieList.Values);

    /// <inheritdoc cref="KillAllZombies"/>
    public void Kill(IEnumerable<SceneObject> zombies)
    {
        var hit = new HitInfoData { attackValue = HitInfoData.ScriptedKill, breaksThrough = true };
        foreach (var zombie in zombies) StartRoutine(KillZombie(zombie, hit));
    }

    public void Clear()
    {
        index = 0;
        zombieList.Clear();
        npcList.Clear();
    }

    private static void HandlerDropItem(ZombiesInfo row, Vector2 place)
    {
        if (row.prize < 1 || Current.Hero.isDead) return;

        for (var i = 0; i < row.amount; i++)
        {
            var id = DungeonConfig.Instance.GetRandomItemIdByPoolId(row.prize);
            ItemMgr.Instance.AddCombatTempItem(new CombatItemInfo { id = id, count = 1, pos = place });
        }
    }

    private static IEnumerator<Wait> KillZombie(SceneObject zombie, HitInfoData hit)
    {
        yield return Wait.NextFrame;
        if (zombie != null) zombie.GetComponent<IAttackableObject>()?.OnReceiveHitInfo(hit);
    }

    private int Add(Dictionary<int, SceneObject> list, SceneObject actor)
    {
        list[++index] = actor;
        return index;
    }
}
