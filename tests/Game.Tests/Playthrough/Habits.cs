namespace KeepTheLamp.Tests.Playthrough;

/// <summary>How the bot behaves: as a beginner or as a good player. The skills are the same.</summary>
public sealed record Habits
{
    /// <summary>Fights to the end without running away. Used by the tests.</summary>
    public static readonly Habits Stubborn = new();

    /// <summary>Eats only when the hero complains, doesn't save ammunition, and notices one blow in four.</summary>
    public static readonly Habits Beginner = new() { EatsBelow = 0.3f, FleesBelow = 0.2f, StepsForDanger = 4, Alertness = 0.25f };

    public static readonly Habits Good = new()
    {
        FleesBelow = 0.3f, Alertness = 2 / 3f, KnowsTheirTricks = true, KeepsRounds = true, MovesHouse = true,
    };

    /// <summary>The share of a bar below which the hero eats. The next two are also shares of bars.</summary>
    public float EatsBelow { get; init; } = 0.5f;

    public float HealsBelow { get; init; } = 0.5f;

    /// <summary>The share of health below which the hero runs away, without any medicine left.</summary>
    public float FleesBelow { get; init; }

    /// <summary>How many steps a level of danger counts for when the bot chooses the next building.</summary>
    public int StepsForDanger { get; init; } = 8;

    /// <summary>The share of ordinary blows that the bot notices and tries to avoid.</summary>
    public float Alertness { get; init; }

    /// <summary>Whether the bot always avoids hard blows with a long wind-up, and lets gas fitters explode from a distance.</summary>
    public bool KnowsTheirTricks { get; init; }

    /// <summary>Whether the bot opens boxes on the way in the story mode, and repairs its weapon at tables.</summary>
    public bool LooksAround { get; init; }

    /// <summary>Whether the bot saves ammunition for enemies that are dangerous from near.</summary>
    public bool KeepsRounds { get; init; }

    /// <summary>Whether the bot moves into other safe houses on its way.</summary>
    public bool MovesHouse { get; init; }
}
