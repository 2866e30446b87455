namespace KeepTheLamp.Bench.Survival;

/// <summary>
/// How one life went in its first city, and in which others. Days are counted as in the tables, from 0, with their fractions.
/// </summary>
internal sealed record Fate(string Player, int Seed)
{
    public float Days { get; set; }
    public float? FirstGun { get; set; }
    public float? FirstBoss { get; set; }

    /// <summary>The day on which each city was lit. Every city begins with day 0.</summary>
    public List<float> Lit { get; init; } = [];

    /// <summary>In percent.</summary>
    public int LowestHealth { get; set; } = 100;

    /// <summary>The highest level of the safe house in the first city.</summary>
    public int House { get; set; }

    public int Buildings { get; set; }
    public int Bosses { get; set; }
    public int PlaneParts { get; set; }
    public int Errors { get; set; }
    public bool IsDeadEnd { get; set; }
    public string End { get; set; } = "";

    public override string ToString() =>
        $"{Player,-8} seed {Seed,2}: day {Days,4:0.0}, {Buildings,2} buildings, {Bosses} bosses, {PlaneParts} parts, house {House}; {End}";

    /// <param name="city">From 1.</param>
    public float? DayLit(int city) => Lit.Count >= city ? Lit[city - 1] : null;
}
