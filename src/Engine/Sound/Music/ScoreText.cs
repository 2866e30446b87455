namespace KeepTheLamp.Engine;

/// <summary>Reads the names of notes, such as "c#5".</summary>
internal static class ScoreText
{
    private static readonly Dictionary<char, int> degrees = new()
    {
        ['c'] = 0, ['d'] = 2, ['e'] = 4, ['f'] = 5, ['g'] = 7, ['a'] = 9, ['b'] = 11,
    };

    public static int? Degree(char letter) => degrees.TryGetValue(letter, out var degree) ? degree : null;

    public static int Sign(char sign) => sign switch { '#' => 1, 'b' => -1, _ => 0 };

    /// <summary>"a4" is 69, "c#5" is 73, "eb3" is 51.</summary>
    /// <exception cref="FormatException"/>
    public static int Note(string text)
    {
        if (text.Length is 2 or 3 && Degree(text[0]) is { } degree && char.IsAsciiDigit(text[^1]))
            return 12 * (text[^1] - '0' + 1) + degree + (text.Length == 3 ? Sign(text[1]) : 0);
        throw new FormatException($"\"{text}\" is no note");
    }

    /// <summary>How much higher than the a of 440 Hz a note is, as a factor. Patches are written for that a.</summary>
    public static float Tuning(int note) => MathF.Pow(2f, (note - 69) / 12f);
}
