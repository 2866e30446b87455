using KeepTheLamp.Engine.Tests;

namespace KeepTheLamp.Bench.Loudness;

/// <summary>
/// Hears what the loudspeakers would play. It takes from the mixer just as much as each frame lasts, so a busy machine changes nothing.
/// </summary>
internal sealed class Microphone : IDisposable
{
    /// <summary>The same clip twice within this time is only a louder one.</summary>
    private const double OneMoment = 0.05;

    private readonly TestGame game;
    private readonly Dictionary<AudioClip, double> begun = [];
    private readonly Stream? file;
    private LoudnessMeter meter = new();
    private double unheard;

    /// <param name="recording">Where to write it, as plain floats, if it is to be kept.</param>
    public Microphone(TestGame game, string? recording)
    {
        this.game = game;
        if (recording != null) file = File.Create(recording);
        game.Stepped += Hear;
        Mixer.Begun += Note;
    }

    /// <summary>How loud all of it was, in LUFS.</summary>
    public float Whole => meter.Whole;

    public float Loudest => meter.Loudest;

    /// <summary>In decibels below the loudest that a loudspeaker can be told.</summary>
    public double Peak { get; private set; } = double.NegativeInfinity;

    /// <summary>Clips that began again within a moment.</summary>
    public List<string> Doubles { get; } = [];

    /// <summary>What was before doesn't count.</summary>
    public void Begin()
    {
        meter = new LoudnessMeter();
        Peak = double.NegativeInfinity;
        Doubles.Clear();
        file?.SetLength(0);
    }

    public void Dispose()
    {
        Mixer.Begun -= Note;
        game.Stepped -= Hear;
        file?.Dispose();
    }

    private void Hear()
    {
        unheard += Time.RealDelta * Mixer.Rate;
        var stereo = new float[2 * (int)unheard];
        unheard -= stereo.Length / 2;
        Mixer.Fill(stereo);
        meter.Hear(stereo);
        foreach (var sample in stereo) Peak = Math.Max(Peak, 20 * Math.Log10(Math.Abs(sample)));
        file?.Write(System.Runtime.InteropServices.MemoryMarshal.AsBytes(stereo.AsSpan()));
    }

    private void Note(AudioClip clip)
    {
        if (begun.TryGetValue(clip, out var before) && Time.RealNow - before is >= 0 and < OneMoment) Doubles.Add(clip.Name);
        begun[clip] = Time.RealNow;
    }
}
