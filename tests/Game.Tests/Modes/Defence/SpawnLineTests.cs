namespace KeepTheLamp.Tests.Modes.Defence;

public sealed class SpawnLineTests
{
    [Test]
    public void Groups_come_at_their_interval_with_a_pause_between_the_waves_and_none_after_the_last()
    {
        const int stepsPerSecond = 50;
        var line = new SpawnLine(new MultiData1 { count = 3, time = 2 }, waves: 2, interval: 5, pause: 10);
        var groups = new List<(int Second, int Complete, int Begun)>();
        for (var step = 0; step < 60 * stepsPerSecond; step++)
        {
            if (line.Advance(1f / stepsPerSecond)) groups.Add((step / stepsPerSecond, line.Wave, line.WavesBegun));
        }

        Assert.That(groups, Is.EqualTo(new[] { (0, 0, 1), (5, 1, 1), (20, 1, 2), (25, 2, 2) }));
        Assert.That((line.Total, line.IsPausing), Is.EqualTo((12, false)));
    }
}
