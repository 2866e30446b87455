/*
 * Checks the sound chain from score and patch files through clips to the mixed samples, without a
 * loudspeaker. Tests either play clips and draw the result from the shared Mixer with Pull, or
 * read a clip or pass a wave through a limiter or meter directly. Samples are stereo and
 * interleaved, so lengths and indexes carry a factor of 2. Clicks are looked for with LargestStep,
 * which compares a stretch with an undisturbed one.
 */
namespace KeepTheLamp.Engine.Tests.Sound;

public sealed class SoundTests
{
    private const string Organ = "triangle pitch=440 loud=.01:1 release=.05";

    /// <summary>
    /// The Mixer is static, so sounds left over from one test would be heard in the next; it is
    /// emptied before and after.
    /// </summary>
    [SetUp]
    public void Listen() => Mixer.Clear();

    [TearDown]
    public void StopListening() => Mixer.Clear();

    [Test]
    public void However_much_sounds_at_once_it_is_turned_down_and_not_cut_off()
    {
        var shout = new AudioClip(() => Wave(0.9f));
        // Twenty equal waves add up to a height of 18, far above the ceiling.
        for (var i = 0; i < 20; i++) Mixer.Play(shout);
        Assert.That(Pull(0.1f).Max(MathF.Abs), Is.InRange(0.8f, Limiter.Ceiling + 0.001f));

        // If the limiter doesn't change the shape of the wave, each of its rounds is the same.
        var round = 2 * Mixer.Rate / 100;
        // The first pull has given the limiter time to settle, so this one should hold a steady
        // wave. Its two checks compare each round with the next, and each half round with the
        // following half, which must be its mirror image.
        var heard = Pull(0.1f);
        Assert.That(heard.Skip(round).Zip(heard, (next, one) => MathF.Abs(next - one)).Max(), Is.LessThan(0.01f));
        Assert.That(heard.Take(round).Select((sample, i) => MathF.Abs(sample + heard[i + round / 2])).Max(), Is.LessThan(0.01f));
    }

    [Test]
    public void A_sudden_peak_is_expected()
    {
        var limiter = new Limiter();
        var wave = Wave(0.5f);
        for (var i = 24000; i < 24010; i++) wave[i] *= 8;
        // Pass changes the array in place, which is why the checks below need a newly made wave to
        // compare with.
        limiter.Pass(wave);

        Assert.That(wave.Max(MathF.Abs), Is.LessThan(Limiter.Ceiling + 0.001f));
        Assert.That(LargestStep(wave[..23000]), Is.EqualTo(LargestStep(Wave(0.5f))).Within(0.0001f), "Long before it nothing changes");
        Assert.That(wave[^9600..].Max(MathF.Abs), Is.EqualTo(0.5f).Within(0.01f), "Nor long after it");
    }

    /// <summary>
    /// A sine's mean square lies 3 dB below its height, and two equal channels add 3 dB again, so
    /// 1000 Hz measures as its own height. The weighting of the standard takes 4.6 dB off at 50 Hz
    /// and adds 3.3 dB at 4000 Hz.
    /// </summary>
    [TestCase(1000f, -23f, ExpectedResult = -23f)]
    [TestCase(1000f, -33f, ExpectedResult = -33f)]
    [TestCase(50f, -23f, ExpectedResult = -27.6f)]
    [TestCase(4000f, -23f, ExpectedResult = -19.7f)]
    public float Loudness_is_measured_as_the_standard_says(float pitch, float decibels)
    {
        var meter = new LoudnessMeter();
        meter.Hear(Wave(MathF.Pow(10f, decibels / 20f), pitch));
        // The tone is steady, so its loudest stretch must measure the same as the whole.
        Assert.That(meter.Loudest, Is.EqualTo(meter.Whole).Within(0.1f));
        return MathF.Round(meter.Whole, 1);
    }

    [Test]
    public void An_effect_never_sounds_the_same_twice_running()
    {
        using var content = new ContentFixture(("Step.patch", "level step\ntakes 3\nnoise loud=1,.05:0"));
        var step = Resources.Load<AudioClip>("Step")!;
        var first = Heard();
        // The other versions of the sound are worked out in the background.
        Assert.That(() => Heard(), Is.Not.EqualTo(first).After(5000, 10));
        // The constraint asks again every 10 ms for up to 5 seconds, until twenty openings give
        // three different sums, one for each of the patch's three takes. Only then can the check
        // of neighbours below be relied on to see them all in use.
        Assert.That(() => Enumerable.Range(0, 20).Select(_ => Heard()).ToHashSet(), Has.Count.EqualTo(3).After(5000, 10));

        var heard = Enumerable.Range(0, 20).Select(_ => Heard()).ToList();
        Assert.That(heard.Zip(heard.Skip(1), (one, next) => one != next), Is.All.True);

        // The sum of the first 200 samples serves as a fingerprint of the take that was opened.
        float Heard()
        {
            var samples = new float[200];
            step.Open(loop: false).Read(samples);
            return samples.Sum();
        }
    }

    [Test]
    public void A_sound_that_is_stopped_ends_without_a_click()
    {
        var sound = Mixer.Play(new AudioClip(() => Wave(0.5f)), loop: true);
        var before = Pull(0.05f);
        sound.Stop();
        var after = Pull(0.05f);

        // Joining both stretches puts the moment of stopping inside the measured range. The last
        // sample must be zero, so the fade has to fit into 0.05 seconds.
        Assert.That(LargestStep([.. before, .. after]), Is.LessThan(1.1f * LargestStep(before)));
        Assert.That(after[^1], Is.Zero);
    }

    [Test]
    public void Without_a_loudspeaker_sounds_do_not_gather()
    {
        var click = new AudioClip(() => Wave(0.1f));
        // Nothing calls Fill here, so no sound is ever played to its end; the Mixer itself must
        // keep the number down.
        for (var i = 0; i < 1000; i++) Mixer.Play(click);

        Assert.That(Mixer.Count, Is.LessThan(100));
    }

    [Test]
    public void Music_goes_round_without_a_seam()
    {
        using var content = Content("""
            tempo 240 4
            player organ Organ gain=.4 room=.5
            section A
            organ | a4 . c5 . | e5 . a4 . |
            play A
            """);
        var music = Resources.Load<AudioClip>("Piece")!;
        // Two bars of four beats are 8 beats, and at 240 a minute each takes a quarter of a
        // second.
        Assert.That(music.Length, Is.EqualTo(2f).Within(0.001f));

        var heard = new float[2 * Mixer.Rate * 6];
        music.Open(loop: true).Read(heard);
        // The first round ends at 2 seconds, which is index 2 * Rate * 2; the cut takes 4800
        // values on either side of it.
        var seam = heard.AsSpan(2 * Mixer.Rate * 2 - 4800, 9600).ToArray();

        Assert.That(LargestStep(seam), Is.LessThan(1.2f * LargestStep(heard)));
        Assert.That(Loudness(seam), Is.EqualTo(Loudness(heard)).Within(3f), "The end of a round still sounds when the next one begins");
    }

    [Test]
    public void Music_dies_away_when_its_scene_goes()
    {
        using var content = Content("tempo 60 4\nplayer organ Organ\nsection A\norgan | a3 | . |\nplay A");
        using var game = new TestGame();
        var source = new SceneObject("Film").AddComponent<AudioSource>();
        source.clip = Resources.Load<AudioClip>("Piece");
        source.Play();
        var before = Pull(0.5f);
        source.SceneObject.Destroy();
        game.Step();
        var after = Pull(0.5f);

        Assert.That(LargestStep([.. before, .. after]), Is.LessThan(1.1f * LargestStep(before)));
        // After 0.05 seconds the music must still sound, unlike a stopped effect, and by the end
        // of the half second it must be silent.
        Assert.That((after[2 * Mixer.Rate / 20] == 0f, after[^1]), Is.EqualTo((false, 0f)));
    }

    [TestCase("tempo 90\nplay B", ExpectedResult = "Piece.score, line 2: there is no section \"B\"")]
    [TestCase("player organ Tuba", ExpectedResult = "Piece.score, line 1: there is no instrument \"Tuba\"")]
    [TestCase("player organ Organ\nsection A\norgan | h4 |\nplay A", ExpectedResult = "Piece.score, line 4: \"h4\" is no note")]
    [TestCase("section A\nchords | Ax |", ExpectedResult = "Piece.score, line 2: \"Ax\" is no chord")]
    public string A_fault_in_a_score_is_named(string score)
    {
        using var content = Content(score);
        using var log = new HeardLog();
        Assert.That(Resources.Load<AudioClip>("Piece"), Is.Null);
        // Single also fails the test if one fault is logged more than once.
        return log.Texts.Single();
    }

    /// <summary>
    /// Tones are numbered in semitones, with c4 as 60 and a4 as 69. Number n gives the nth tone of
    /// the chord from the lowest note upwards: Bb has the tones Bb, D and F, so from c4 it begins
    /// with D at 62 and comes round to D at 74.
    /// </summary>
    [TestCase("C", "g3", ExpectedResult = "55 60 64 67")]
    [TestCase("Am", "g3", ExpectedResult = "57 60 64 69")]
    [TestCase("F#m7", "c4", ExpectedResult = "61 64 66 69")]
    [TestCase("Bb", "c4", ExpectedResult = "62 65 70 74")]
    public string A_chord_lies_under_the_hand_wherever_it_is(string chord, string lowest) =>
        string.Join(' ', Enumerable.Range(1, 4).Select(number => Chord.Parse(chord).ToneFrom(ScoreText.Note(lowest), number)));

    private static ContentFixture Content(string score) => new(("Piece.score", score), ("Sound/Instrument/Organ.patch", Organ));

    private static float[] Pull(float seconds)
    {
        // The cast comes before the doubling, so the length stays even and no pull ends between
        // left and right.
        var heard = new float[2 * (int)(seconds * Mixer.Rate)];
        Mixer.Fill(heard);
        return heard;
    }

    /// <summary>One second of a tone.</summary>
    private static float[] Wave(float height, float pitch = 100f) =>
        [.. Enumerable.Range(0, 2 * Mixer.Rate).Select(i => height * MathF.Sin(i / 2 * MathF.Tau * pitch / Mixer.Rate))];

    /// <summary>The largest difference between two neighbouring samples, which is heard as a click.</summary>
    private static float LargestStep(float[] stereo) =>
        Enumerable.Range(2, stereo.Length - 2).Max(i => MathF.Abs(stereo[i] - stereo[i - 2]));

    /// <summary>
    /// Ten times the logarithm of the mean square gives decibels; complete silence would give
    /// negative infinity.
    /// </summary>
    private static float Loudness(float[] stereo) => 10f * MathF.Log10(stereo.Average(sample => sample * sample));
}
