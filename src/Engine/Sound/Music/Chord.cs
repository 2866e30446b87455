namespace KeepTheLamp.Engine;

/// <summary>A chord by its usual name, such as "F#m7". Notes count half tones; 69 is the a of 440 Hz.</summary>
internal sealed class Chord
{
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus4"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["aug"] = [0, 4, 8],
        ["5"] = [0, 7],
    };

    private readonly int root;
    private readonly int[] steps;

    private Chord(int root, int[] steps)
    {
        this.root = root;
        this.steps = steps;
    }

    /// <exception cref="FormatException"/>
    public static Chord Parse(string name)
    {
        var sign = name.Length > 1 ? ScoreText.Sign(name[1]) : 0;
        var kind = name[(sign == 0 ? 1 : 2)..];
        return ScoreText.Degree(char.ToLowerInvariant(name[0])) is { } degree && kinds.TryGetValue(kind, out var steps)
            ? new Chord(degree + sign, steps)
            : throw new FormatException($"\"{name}\" is no chord");
    }

    public int RootFrom(int lowest) => Above(root, lowest);

    /// <summary>One note of the chord, counted upwards from the player's lowest note.</summary>
    /// <param name="number">1 is the first one at or above <paramref name="lowest"/>.</param>
    public int ToneFrom(int lowest, int number)
    {
        var tones = steps.Select(step => Above(root + step, lowest)).Order().ToArray();
        return tones[(number - 1) % tones.Length] + 12 * ((number - 1) / tones.Length);
    }

    private static int Above(int note, int lowest) => lowest + ((note - lowest) % 12 + 12) % 12;
}
