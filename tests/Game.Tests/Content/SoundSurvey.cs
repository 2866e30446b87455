namespace KeepTheLamp.Tests.Content;

/// <summary>What can be measured of the effects and the music without playing the game.</summary>
public static class SoundSurvey
{
    public static IEnumerable<string> Effects => Files("Sound/Fx/", ".patch");

    public static IEnumerable<string> Music => Files("Sound/Music/", ".score").Append("CG/StartGameCG_s");

    /// <summary>Every version ("take") of every sound effect.</summary>
    public static IEnumerable<Take> Takes => Effects.AsParallel().AsOrdered().SelectMany(path =>
    {
        var text = Resources.ReadText(path, ".patch")!;
        var kind = text.Split('\n').Single(line => line.StartsWith("level ", StringComparison.Ordinal))["level ".Length..].Trim();
        var patch = SoundPatch.Parse(path, text);
        return Enumerable.Range(0, patch.Takes).Select(take => new Take(path, kind, patch.Render(take)));
    });

    /// <summary>Finds a single high tone that stands out for longer than a second, as a test tone would.</summary>
    public static string? FindWhistle(AudioClip music)
    {
        const int bands = 94, momentsOfASecond = 10;
        const float lowest = 1000, mostOfAll = 0.15f;
        var samples = music.Listen();
        var lasts = new int[bands];
        for (var moment = 0; moment * Mixer.Rate / momentsOfASecond < samples.Length / 2; moment++)
        {
            var strengths = SoundMeasure.Pitches(samples, moment * Mixer.Rate / momentsOfASecond, bands)
                .Select(decibels => MathF.Pow(10, decibels / 10)).ToArray();
            var all = strengths.Sum();
            for (var band = 1; band < bands - 1; band++)
            {
                var pitch = 60 * MathF.Pow(14000 / 60f, (band + 0.5f) / bands);
                var tone = strengths[band - 1] + strengths[band] + strengths[band + 1];
                lasts[band] = pitch > lowest && tone > mostOfAll * all ? lasts[band] + 1 : 0;
                if (lasts[band] > momentsOfASecond)
                    return $"{pitch:0} Hz stand out for longer than a second, until {(float)moment / momentsOfASecond:0} s";
            }
        }
        return null;
    }

    private static IEnumerable<string> Files(string folder, string extension) => Resources.Folder.Files
        .Where(file => file.StartsWith(folder, StringComparison.Ordinal) && file.EndsWith(extension, StringComparison.Ordinal))
        .Select(file => file[..^extension.Length])
        .Order();
}

/// <summary>One of the versions of a sound effect.</summary>
/// <param name="Kind">The kind of sound that the patch names: a name of <see cref="SoundLevels"/>.</param>
public sealed record Take(string Path, string Kind, float[] Samples)
{
    public float Loudness { get; } = SoundMeasure.Loudness(Samples);

    /// <summary>How much quieter the small speakers of a laptop play it, in decibels.</summary>
    public float LossOnLaptop { get; } = SoundMeasure.LossOnLaptop(Samples);

    public string? Fault
    {
        get
        {
            const float tolerance = 1.5f, mostLost = 6, longest = 6;
            var level = SoundLevels.Named(Kind);
            if (Loudness > level + tolerance) return $"measures {Loudness:0.0} instead of {level}";
            if (Loudness < level - tolerance) return $"measures {Loudness:0.0} instead of {level}; a sharp peak holds it down";
            if (LossOnLaptop > mostLost) return $"loses {LossOnLaptop:0.0} dB on a laptop; it needs something above 300 Hz";
            return Samples.Length > longest * 2 * Mixer.Rate ? "is longer than anybody listens to an effect" : null;
        }
    }
}
