namespace KeepTheLamp.Tests.Playthrough;

/// <summary>What tells one player from another. They all have the same skills.</summary>
public sealed record Habits
{
    /// <summary>Stands and fights to the end. The journeys of the tests are played so.</summary>
    public static readonly Habits Stubborn = new();

    /// <summary>Eats when the hero complains, fires whatever he has, and sees one blow in four coming.</summary>
    public static readonly Habits Beginner = new() { EatsBelow = 0.3f, FleesBelow = 0.2f, StepsForDanger = 4, Alertness = 0.25f };

    public static readonly Habits Good = new()
    {
        FleesBelow = 0.3f, Alertness = 2 / 3f, KnowsTheirTricks = true, KeepsRounds = true, MovesHouse = true,
    };

    /// <summary>A share of the bar, as are the next two.</summary>
    public float EatsBelow { get; init; } = 0.5f;

    public float HealsBelow { get; init; } = 0.5f;

    /// <summary>With no medicine left.</summary>
    public float FleesBelow { get; init; }

    /// <summary>A building's level of danger puts him off as much as so many steps.</summary>
    public int StepsForDanger { get; init; } = 8;

    /// <summary>The share of ordinary blows that he sees coming, and tries to step away from.</summary>
    public float Alertness { get; init; }

    /// <summary>He never overlooks the long wind-up of a hard blow, and lets a gas fitter go off alone.</summary>
    public bool KnowsTheirTricks { get; init; }

    /// <summary>In a place of the story he opens the boxes that he passes, and mends his weapon where there is a table.</summary>
    public bool LooksAround { get; init; }

    /// <summary>For those whom it is better not to touch.</summary>
    public bool KeepsRounds { get; init; }

    /// <summary>He hangs the lamp in whichever safe house is on his way.</summary>
    public bool MovesHouse { get; init; }
}
