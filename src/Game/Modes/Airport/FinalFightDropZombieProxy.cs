namespace KeepTheLamp;

/// <summary>Makes the zombies of one row of the airport's table, group by group.</summary>
/// <param name="zombieId">The number of the row, from 1 on.</param>
/// <param name="place">Makes a zombie from a template, at one of the two ends of the runway in turn.</param>
public sealed class FinalFightDropZombieProxy(int zombieId, Func<ObjectTemplate, SceneObject> place)
{
    private readonly ObjectTemplate template = MetaPrefabPath.instance.GetTemplate(AirConfig.Instance.GetAirInfoById(zombieId).zombies)!;
    private float lastGroupAt = -1;
    private int groupsSoFar;

    /// <param name="seconds">The time since the fight began.</param>
    public void Tick(float seconds)
    {
        var row = AirConfig.Instance.GetAirInfoById(zombieId);
        if (seconds < row.Appear_time || groupsSoFar >= row.round || seconds - lastGroupAt < row.Appear_CD) return;

        lastGroupAt = seconds;
        groupsSoFar++;
        for (var i = 0; i < row.Appear_count; i++)
        {
            var zombie = place(template).GetComponent<ZombieObjectHolder>()!;
            zombie.SpecialZombie = new SpecialZombiesInfo(SpecialZombiesInfo.Airport, zombieId);
            // Only some kinds have to be killed to win.
            if (row.winfactor == 1) zombie.guid = AirMgr.Instance.AddZombieEntity(zombie.SceneObject);
        }
    }
}
