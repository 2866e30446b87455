namespace KeepTheLamp.Desktop.Tests;

public sealed class FramePaceTests
{
    private const double Beat = 1 / 60.0;

    [Test]
    public void Frames_that_come_a_little_early_or_late_are_even_and_lose_no_time()
    {
        var pace = new FramePace(Beat);
        pace.Restart(0);

        double played = 0;
        for (var frame = 1; frame <= 600; frame++)
        {
            var step = pace.Next(frame * Beat + 0.002 * Math.Sin(frame));
            Assert.That(step, Is.EqualTo(Beat).Within(1e-6), $"frame {frame}");
            played += step;
        }
        Assert.That(played, Is.EqualTo(10).Within(0.003));
    }

    [TestCase(2 * Beat, 2 * Beat, TestName = "A frame that missed a beat covers two")]
    [TestCase(0.0075, 0.0075, TestName = "A display with a beat of its own is followed")]
    [TestCase(30, 0.1, TestName = "A long gap was a pause")]
    public void One_frame(double passed, double played)
    {
        var pace = new FramePace(Beat);
        pace.Restart(5);
        Assert.That(pace.Next(5 + passed), Is.EqualTo(played).Within(1e-6));
    }
}
