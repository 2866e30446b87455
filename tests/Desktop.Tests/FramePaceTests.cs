/*
 * Checks how FramePace turns uneven frame times into steps of play, and how FrameBrake limits the
 * number of frames. No real time passes: the tests move the clock in now themselves, mostly
 * through After, which adds a duration and returns the step that pace makes of it. Begin starts
 * both at zero for each test.
 */
namespace KeepTheLamp.Desktop.Tests;

public sealed class FramePaceTests
{
    private const double Beat = 1 / 60.0;

    private FramePace pace;
    private double now;

    [SetUp]
    public void Begin()
    {
        (pace, now) = (new FramePace(), 0);
        pace.Restart(now);
    }

    [TestCase(60, 60)]
    [TestCase(60, 59.94)]
    [TestCase(144, 144)]
    public void Frames_that_come_a_little_early_or_late_are_even_and_lose_no_time(double namedRate, double rate)
    {
        // The sine moves each frame by up to 0.12 of a beat, so two frames lie between about 0.88
        // and 1.12 beats apart.
        var steps = Enumerable.Range(1, 600)
            .Select(frame => (double)pace.Next((frame + 0.12 * Math.Sin(frame)) / rate, 1 / namedRate)).ToList();

        // The first 30 steps may still be settling on the true rate, such as 59.94 where 60 was
        // named. The sum below includes them.
        Assert.That(steps.Skip(30), Is.All.EqualTo(1 / rate).Within(1).Percent);
        Assert.That(steps.Sum(), Is.EqualTo(600 / rate).Within(0.004));
    }

    [TestCase(0.8, 0.8, TestName = "Frames that are faster than the display get the time that they took")]
    [TestCase(1.1, 1.1, TestName = "Frames that are slower than the display get the time that they took")]
    [TestCase(0.9, 1.4, TestName = "Uneven frames get the time that they took")]
    public void Without_a_beat(double leastBeats, double mostBeats)
    {
        var random = new Random(1);
        for (var frame = 0; frame < 600; frame++)
        {
            var passed = double.Lerp(leastBeats, mostBeats, random.NextDouble()) * Beat;
            Assert.That(After(passed), Is.EqualTo(passed).Within(1e-6), $"frame {frame}");
        }
    }

    /// <summary>
    /// Each case follows 60 even frames, so the beat is established: 2.1 beats then become 2, while
    /// 0.0075 s, or 0.45 beats, stays as it is.
    /// </summary>
    [TestCase(2.1 * Beat, 2 * Beat, TestName = "A frame that missed a beat covers two")]
    [TestCase(0.0075, 0.0075, TestName = "A display with a beat of its own is followed")]
    [TestCase(30, 0.1, TestName = "A long gap was a pause")]
    public void One_frame(double passed, double played)
    {
        for (var frame = 0; frame < 60; frame++) After(Beat);
        Assert.That(After(passed), Is.EqualTo(played).Within(1e-6));
    }

    [Test]
    public void The_beat_of_another_display_is_taken_up()
    {
        const double fast = 1 / 144.0;
        for (var frame = 0; frame < 60; frame++) After(Beat);
        for (var frame = 0; frame < 60; frame++) After(fast, fast);
        Assert.That(After(1.1 * fast, fast), Is.EqualTo(fast).Within(1e-6));
    }

    [TestCase(60, true)]
    [TestCase(144, true)]
    [TestCase(144, false)]
    public void There_are_as_many_frames_as_the_display_shows(int rate, bool displayHoldsBack)
    {
        var brake = new FrameBrake();
        var frames = 0;
        for (; now < 10; frames++)
        {
            // Each frame works for 4 ms. At 144 Hz a beat lasts 6.9 ms, so without a display that
            // holds back, the brake has to fill the rest.
            now += 0.004;
            if (displayHoldsBack) now = Math.Ceiling(now * rate) / rate;
            now += brake.Wait(now, 1.0 / rate);
        }
        Assert.That(frames / 10.0, Is.InRange(rate - 0.5, rate * 1.04));
    }

    private float After(double seconds, double beat = Beat) => pace.Next(now += seconds, beat);
}
