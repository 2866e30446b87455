namespace KeepTheLamp.Bench.Survival;

/// <summary>How one life went. Days are counted as in the tables, from 0, with their fractions.</summary>
internal sealed record Fate(string Player, int Seed)
{
    public float Days { get; set; }
    public float? FirstGun { get; set; }
    public float? FirstBoss { get; set; }
    public float? Victory { get; set; }

    /// <summary>In percent.</summary>
    public int LowestHealth { get; set; } = 100;

    public int Buildings { get; set; }
    public int Bosses { get; set; }
    public int Parts { get; set; }
    public int Errors { get; set; }
    public bool IsDeadEnd { get; set; }
    public string End { get; set; } = "";

    public override string ToString() =>
        $"{Player,-8} seed {Seed,2}: day {Days,4:0.0}, {Buildings,2} buildings, {Bosses} bosses, {Parts} parts; {End}";
}
