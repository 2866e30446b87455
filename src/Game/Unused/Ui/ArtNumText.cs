namespace KeepTheLamp;

/// <summary>
/// A number with space between its digits. The line spacing, cut to a whole number, moves each digit that much further than the
/// one before it.
/// </summary>
public sealed class ArtNumText : Text
{
    protected override TextStyle Style => base.Style with { LineSpacing = 1f, LetterStep = MathF.Truncate(lineSpacing) };
}
