namespace KeepTheLamp.Engine.Tests.Sound;

public sealed class SoundTests
{
    private const string Organ = "triangle pitch=440 loud=.01:1 release=.05";

    [SetUp]
    public void Listen() => Mixer.Clear();

    [TearDown]
    public void StopListening() => Mixer.Clear();

    [Test]
    public void However_much_sounds_at_once_nothing_is_cut_off()
    {
        var shout = new AudioClip(() => Wave(0.9f));
        for (var i = 0; i < 20; i++) Mixer.Play(shout);

        Assert.That(Pull(0.1f).Max(MathF.Abs), Is.InRange(0.9f, 0.9999f));
    }

    [Test]
    public void A_sound_that_is_stopped_ends_without_a_click()
    {
        var sound = Mixer.Play(new AudioClip(() => Wave(0.5f)), loop: true);
        var before = Pull(0.05f);
        sound.Stop();
        var after = Pull(0.05f);

        Assert.That(LargestStep([.. before, .. after]), Is.LessThan(1.1f * LargestStep(before)));
        Assert.That(after[^1], Is.Zero);
    }

    [Test]
    public void Without_a_loudspeaker_sounds_do_not_gather()
    {
        var click = new AudioClip(() => Wave(0.1f));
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
        Assert.That(music.Length, Is.EqualTo(2f).Within(0.001f));

        var heard = new float[2 * Mixer.Rate * 6];
        music.Open(loop: true).Read(heard);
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
        return log.Texts.Single();
    }

    [TestCase("C", "g3", ExpectedResult = "55 60 64 67")]
    [TestCase("Am", "g3", ExpectedResult = "57 60 64 69")]
    [TestCase("F#m7", "c4", ExpectedResult = "61 64 66 69")]
    [TestCase("Bb", "c4", ExpectedResult = "62 65 70 74")]
    public string A_chord_lies_under_the_hand_wherever_it_is(string chord, string lowest) =>
        string.Join(' ', Enumerable.Range(1, 4).Select(number => Chord.Parse(chord).ToneFrom(ScoreText.Note(lowest), number)));

    private static ContentFixture Content(string score) => new(("Piece.score", score), ("Sound/Instrument/Organ.patch", Organ));

    private static float[] Pull(float seconds)
    {
        var heard = new float[2 * (int)(seconds * Mixer.Rate)];
        Mixer.Fill(heard);
        return heard;
    }

    /// <summary>One second of a deep tone.</summary>
    private static float[] Wave(float height) =>
        [.. Enumerable.Range(0, 2 * Mixer.Rate).Select(i => height * MathF.Sin(i / 2 * MathF.Tau * 100f / Mixer.Rate))];

    /// <summary>A click is a jump between two neighbours.</summary>
    private static float LargestStep(float[] stereo) =>
        Enumerable.Range(2, stereo.Length - 2).Max(i => MathF.Abs(stereo[i] - stereo[i - 2]));

    private static float Loudness(float[] stereo) => 10f * MathF.Log10(stereo.Average(sample => sample * sample));
}
