namespace KeepTheLamp.Engine;

/// <summary>
/// A value that changes over time, written "900,.08:120": 900 at first, falling to 120 within 0.08 seconds, and 120 from then on.
/// </summary>
internal sealed class SoundCurve
{
    private readonly float[] times;
    private readonly float[] values;

    public SoundCurve(float[] times, float[] values)
    {
        this.times = times;
        this.values = values;
    }

    /// <summary>When the last change is over.</summary>
    public float Length => times[^1];

    public float Last => values[^1];

    /// <exception cref="FormatException"/>
    public static SoundCurve Parse(string text, Func<string, float>? read = null)
    {
        read ??= FieldValue.Number;
        var points = text.Split(',').Select(point => point.Split(':')).ToArray();
        var times = points.Select(point => point.Length == 1 ? 0f : FieldValue.Number(point[0])).ToArray();
        if (!times.Zip(times.Skip(1), (before, after) => before < after).All(rises => rises))
            throw new FormatException($"the times of \"{text}\" don't rise");

        return new SoundCurve(times, points.Select(point => read(point[^1])).ToArray());
    }

    /// <summary>The same curve, but beginning with 0 if its first point is later than the start.</summary>
    public SoundCurve FromSilence() => times[0] == 0f ? this : new SoundCurve([0f, .. times], [0f, .. values]);

    public float At(float time)
    {
        var (index, share) = Find(time);
        return share == 0f ? values[index] : values[index] + (values[index + 1] - values[index]) * share;
    }

    /// <summary>
    /// The value of a pitch, which changes by equal factors in equal times, as the ear hears it. All values must be above 0.
    /// </summary>
    public float PitchAt(float time)
    {
        var (index, share) = Find(time);
        return share == 0f ? values[index] : values[index] * MathF.Pow(values[index + 1] / values[index], share);
    }

    /// <summary>The point before this time, and how much of the way to the next has gone.</summary>
    public (int Index, float Share) Find(float time)
    {
        if (time <= times[0]) return (0, 0f);

        for (var next = 1; next < times.Length; next++)
            if (time < times[next]) return (next - 1, (time - times[next - 1]) / (times[next] - times[next - 1]));
        return (times.Length - 1, 0f);
    }
}
