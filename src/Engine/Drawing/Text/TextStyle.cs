namespace KeepTheLamp.Engine;

public enum TextAlign { Left, Center, Right }

public enum TextHeight { Top, Middle, Bottom }

/// <summary>What happens to a text that is too large for its area.</summary>
public enum TextOverflow
{
    /// <summary>The text goes on beyond the edge.</summary>
    Show,

    /// <summary>All of it gets smaller.</summary>
    Shrink,

    /// <summary>It ends with three dots.</summary>
    Cut,
}

/// <summary>How a text is written where its markup says nothing else.</summary>
public readonly record struct TextStyle()
{
    public Font? Font { get; init; }

    public float Size { get; init; } = 20;

    public bool IsBold { get; init; } = true;

    public TextAlign Align { get; init; }

    public TextHeight Height { get; init; }

    /// <summary>Whether a long line continues on the next one.</summary>
    public bool Wraps { get; init; } = true;

    public TextOverflow Overflow { get; init; } = TextOverflow.Shrink;

    /// <summary>1 is the usual distance of lines.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>More room after each letter.</summary>
    public float LetterSpacing { get; init; }

    /// <summary>More room after each space.</summary>
    public float WordSpacing { get; init; }

    /// <summary>Moves the second letter of a line by this much, the third by twice as much, and so on.</summary>
    public float LetterStep { get; init; }

    /// <summary>A dark line around the letters, for texts that lie over the scene.</summary>
    public float Outline { get; init; }

    /// <summary>False for texts that players have written: then tags are shown as letters.</summary>
    public bool HasMarkup { get; init; } = true;
}
