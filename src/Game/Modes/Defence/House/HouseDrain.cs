namespace KeepTheLamp;

/// <summary>Lets a zombie damage the house by standing in it: once all parts are destroyed, that drains the reserve of health.</summary>
public sealed class HouseDrain : Component
{
    private readonly HitInfoData harm = new();
    private ZombieObjectHolder holder;
    private float secondsBetween;
    private float sinceLastHarm;

    protected override void OnCreate()
    {
        holder = GetComponent<ZombieObjectHolder>()!;
        var bleed = ((DFZombies)holder.entityInfo!).bleed[0];
        (harm.attackValue, secondsBetween) = (bleed.val, bleed.time);
    }

    protected override void OnFrame()
    {
        sinceLastHarm += Time.Delta;
        if (sinceLastHarm <= secondsBetween || holder.IsDead()) return;

        var night = DFGameMgr.Instance;
        holder.haveStayHouse = night.IsIndoors(Transform.Position);
        if (!holder.haveStayHouse)
        {
            night.RemoveSaveHouseZombies(holder.guid);
            return;
        }
        sinceLastHarm = 0;
        night.SceneStuffsReceiveHitRandom(harm);
        night.UpdateSaveHouseZombies(holder);
    }
}
