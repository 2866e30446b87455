namespace KeepTheLamp.Bench.Beginner;

/// <summary>The big one whose day has come: on its way, a step every half hour.</summary>
public sealed class Hunter(Survivor survivor)
{
    private const int SecondsPerStep = 1800;

    private readonly Queue<MetaActorInfo> toCome = new(MetaActorConfig.instance.BossInfo
        .OrderBy(day => day.Key)
        .Select(day => day.Value[Dice.Range(0, day.Value.Count)]));
    private int arrivesAt;

    /// <summary>Its wounds stay when somebody runs away from it.</summary>
    public int? BloodLeft { get; set; }

    public MetaActorInfo? Arrived()
    {
        if (BloodLeft == 0)
        {
            toCome.Dequeue();
            (BloodLeft, arrivesAt) = (null, 0);
        }
        if (!toCome.TryPeek(out var boss) || survivor.Day < boss.showDay) return null;

        if (arrivesAt == 0) arrivesAt = survivor.GameSeconds + SecondsPerStep * Dice.Range(2, 25);
        if (survivor.GameSeconds < arrivesAt) return null;

        arrivesAt = 0;
        return boss;
    }
}
