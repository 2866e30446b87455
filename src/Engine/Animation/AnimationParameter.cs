using System.Globalization;

namespace KeepTheLamp.Engine;

/// <summary>
/// A value that the game sets and the conditions of a state machine read: a trigger, bool, int or float. All are kept as numbers: 1 is
/// true.
/// </summary>
/// <param name="Names">What the values 0, 1, 2 and so on may be called in conditions.</param>
internal sealed record AnimationParameter(string Name, bool IsTrigger, float First, string[] Names)
{
    /// <exception cref="FormatException">The text is neither a number nor one of the names.</exception>
    public float Parse(string text)
    {
        if (Array.IndexOf(Names, text) is >= 0 and var index) return index;
        if (bool.TryParse(text, out var isTrue)) return isTrue ? 1 : 0;
        if (Names.Length == 0 || int.TryParse(text, CultureInfo.InvariantCulture, out _)) return FieldValue.Number(text);
        throw new FormatException($"{Name} is never \"{text}\"" + Nearest.Hint(text, Names));
    }
}
