namespace KeepTheLamp.Engine;

public enum TextAlign { Left, Center, Right }

public enum TextHeight { Top, Middle, Bottom }

/// <summary>What happens to a text that is too large for its area.</summary>
public enum TextOverflow
{
    /// <summary>It is written on beyond the edge.</summary>
    Show,

    /// <summary>All of it gets smaller.</summary>
    Shrink,

    /// <summary>It ends with three dots.</summary>
    Cut,
}

/// <summary>How a text is written, all of it as long as its markup says nothing else.</summary>
public readonly record struct TextStyle()
{
    public Font? Font { get; init; }

    public float Size { get; init; } = 20;

    public bool IsBold { get; init; } = true;

    public TextAlign Align { get; init; }

    public TextHeight Height { get; init; }

    /// <summary>Whether a long line goes on below.</summary>
    public bool Wraps { get; init; } = true;

    public TextOverflow Overflow { get; init; } = TextOverflow.Shrink;

    /// <summary>1 is the usual distance of lines.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>More room after each letter.</summary>
    public float LetterSpacing { get; init; }

    /// <summary>More room after each space.</summary>
    public float WordSpacing { get; init; }

    /// <summary>Moves each letter of a finished line this much further than the one before it.</summary>
    public float LetterStep { get; init; }

    /// <summary>A dark line around the letters, for texts that lie over the scene.</summary>
    public float Outline { get; init; }

    /// <summary>Off for what a player has typed: then tags are letters like all others.</summary>
    public bool HasMarkup { get; init; } = true;
}
