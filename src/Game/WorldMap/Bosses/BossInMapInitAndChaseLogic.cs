namespace KeepTheLamp;

/// <summary>Lets the bosses of the map come after the player while he is in a building or in the street.</summary>
public sealed class BossInMapInitAndChaseLogic : Component
{
    private const float TickSeconds = 5;

    /// <summary>The places where a boss can come in. If there are several, the last one is never chosen.</summary>
    public Transform[] bossStartPosArray = [];

    private readonly List<InMapBossLogicAgent> agents = [];
    private int startTime;
    private bool isFighting;

    private static int Now => Current.Run.date.secondFromStart;

    protected override void OnStart()
    {
        if (bossStartPosArray.Length == 0)
        {
            Log.Error("This scene has no place where a boss can come in.");
            return;
        }

        startTime = Now;
        foreach (var boss in Current.Map.bossList.Where(boss => boss.IsLivingBoss))
            agents.Add(new InMapBossLogicAgent(boss, bossStartPosArray[Dice.Range(0, bossStartPosArray.Length - 1)]));
        Repeat(TickSeconds, TickSeconds, Tick);
    }

    private void Tick()
    {
        foreach (var agent in agents) agent.Tick((Now - startTime) / GameDateTime.HOUS_SECOND);

        var wasFighting = isFighting;
        isFighting = agents.Exists(agent => agent.IsFighting);
        if (wasFighting && !isFighting) SceneInitLogic.PlayMusic();
    }
}
