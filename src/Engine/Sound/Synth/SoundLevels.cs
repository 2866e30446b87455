namespace KeepTheLamp.Engine;

/// <summary>How loud each kind of effect is when it sounds close to the hero, as <see cref="LoudnessMeter.Loudest"/> measures it.</summary>
public static class SoundLevels
{
    private static readonly Dictionary<string, float> kinds = new()
    {
        ["shuffle"] = -33f,
        ["step"] = -31f,
        ["click"] = -28f,
        ["thing"] = -25f,
        ["swing"] = -25f,
        ["hit"] = -24f,
        ["stomp"] = -24f,
        ["blow"] = -22f,
        ["cry"] = -22f,
        ["tune"] = -22f,
        ["gun"] = -21f,
        ["alarm"] = -19f,
        ["blast"] = -15f,
    };

    /// <param name="kind">The name of a kind, or a level as a number.</param>
    /// <exception cref="FormatException"/>
    public static float Named(string kind) => kinds.TryGetValue(kind, out var level) ? level : FieldValue.Number(kind);
}
