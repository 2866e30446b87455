namespace KeepTheLamp.Tests;

/// <summary>A clock that a test moves on, until it is disposed.</summary>
public sealed class TestClock : TimeProvider, IDisposable
{
    private readonly TimeProvider real = Clock.Source;
    private DateTimeOffset now = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    public TestClock() => Clock.Source = this;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => now;

    public void Pass(TimeSpan time) => now += time;

    public void Dispose() => Clock.Source = real;
}
