using System.Reflection;

namespace KeepTheLamp.Engine;

/// <summary>
/// One voice of a patch, as its line says: "saw pitch=220,.3:110 low=900 loud=.01:1,.3:0". A setting in the text is
/// the property of that name; content/Sound/README.md tells what each one does.
/// </summary>
internal sealed class PatchLayer
{
    private static readonly SoundCurve always = new([0f], [1f]);

    private static readonly Dictionary<string, PropertyInfo> settings = typeof(PatchLayer).GetProperties()
        .Where(property => property.CanWrite)
        .ToDictionary(property => property.Name.ToLowerInvariant());

    private PatchLayer(string source) => Source = source;

    public string Source { get; }

    // What is heard.
    public SoundCurve Pitch { get; private set; } = new([0f], [440f]);
    public SoundBody Body { get; private set; } = SoundBody.Named("wood");
    public float Ring { get; private set; } = 0.5f;
    public float Hard { get; private set; } = 0.5f;
    public float Width { get; private set; } = 0.5f;
    public SoundCurve? Fm { get; private set; }
    public float Ratio { get; private set; } = 2f;
    public SoundCurve Rough { get; private set; } = new([0f], [0.05f]);
    public SoundCurve Breath { get; private set; } = new([0f], [0.05f]);

    // What happens to it.
    public SoundCurve? High { get; private set; }
    public SoundCurve? Low { get; private set; }
    public SoundCurve? Band { get; private set; }
    public float Q { get; private set; } = 0.7f;
    public VowelCurve? Say { get; private set; }
    public float Size { get; private set; } = 1f;
    public Wobble Vibrato { get; private set; }
    public Wobble Tremolo { get; private set; }
    public float Drive { get; private set; }

    // How loud, and where.
    public SoundCurve Loud { get; private set; } = always;
    public float Release { get; private set; } = 0.1f;
    public float Gain { get; private set; } = 1f;
    public float Pan { get; private set; }
    public float Spread { get; private set; }

    // When, and how often.
    public float At { get; private set; }
    public int Times { get; private set; } = 1;
    public float Every { get; private set; } = 0.1f;
    public float Hurry { get; private set; } = 1f;
    public float Fade { get; private set; } = 1f;
    public float Chance { get; private set; }

    /// <summary>True when the layer doesn't end by itself, but sounds until its note ends.</summary>
    public bool IsHeld => Loud.Last > 0f;

    /// <exception cref="FormatException"/>
    public static PatchLayer Parse(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!Tone.Exists(words[0])) throw new FormatException($"there is no source \"{words[0]}\"");

        var layer = new PatchLayer(words[0]);
        foreach (var word in words.Skip(1))
        {
            var parts = word.Split('=');
            if (parts.Length != 2 || !settings.TryGetValue(parts[0], out var setting))
                throw new FormatException($"\"{word}\" isn't a setting and its value");
            setting.SetValue(layer, Read(setting.PropertyType, parts[1]));
        }

        // A strike fades out by itself.
        if (layer.Source == "strike" && layer.Loud == always) layer.Loud = new SoundCurve([0f, layer.Ring], [1f, 0f]);
        layer.Loud = layer.Loud.FromSilence();
        return layer;
    }

    private static float NumberOrNote(string text) =>
        char.IsAsciiLetter(text[0]) ? 440f * ScoreText.Tuning(ScoreText.Note(text)) : FieldValue.Number(text);

    private static object Read(Type type, string value) => type switch
    {
        _ when type == typeof(SoundCurve) => SoundCurve.Parse(value, NumberOrNote),
        _ when type == typeof(VowelCurve) => VowelCurve.Parse(value),
        _ when type == typeof(SoundBody) => SoundBody.Named(value),
        _ when type == typeof(Wobble) => Wobble.Parse(value),
        _ when type == typeof(int) => (int)FieldValue.Number(value),
        _ => FieldValue.Number(value),
    };
}

/// <summary>A slow swing of pitch or loudness, written "5.5/.02": 5.5 times a second, by 0.02 up and down.</summary>
internal readonly record struct Wobble(float Rate, float Depth)
{
    /// <exception cref="FormatException"/>
    public static Wobble Parse(string text) => text.Split('/') is [var rate, var depth]
        ? new Wobble(FieldValue.Number(rate), FieldValue.Number(depth))
        : throw new FormatException($"\"{text}\" isn't of the form rate/depth");

    /// <summary>From -<see cref="Depth"/> to <see cref="Depth"/>.</summary>
    public float At(float time) => Depth == 0f ? 0f : Depth * MathF.Sin(time * Rate * MathF.Tau);
}
