/*
 * Tests small helpers: the time scale with nested pauses, ids, and the functions of Tools for
 * times and addresses. Each test calls its helper directly and compares the results, mostly at the
 * borders where they change.
 */
namespace KeepTheLamp.Tests.Core.Utilities;

public sealed class UtilityTests : PlayedTest
{
    [Test]
    public void The_clock_stands_until_the_last_window_is_closed()
    {
        var clock = QBTimeScale.instance;
        clock.Pause();
        clock.Pause();
        clock.SetTimeScale(0.5f);
        // Two pauses need two resumes. The scale set in between is remembered and takes effect
        // only after the second.
        clock.Resume();
        Assert.That(Time.Scale, Is.Zero);

        clock.Resume();
        // One resume too many changes nothing.
        clock.Resume();
        Assert.That(Time.Scale, Is.EqualTo(0.5f));

        clock.Pause();
        // Ends an open pause at once but keeps the scale of 0.5.
        clock.Clear();
        Assert.That(Time.Scale, Is.EqualTo(0.5f));
    }

    [Test]
    public void Ids_of_the_same_moment_differ_and_grow()
    {
        using var clock = new TestClock();
        var ids = new[] { QBUUID.instance.GetIntUID(), QBUUID.instance.GetIntUID(), QBUUID.instance.GetIntUID() };

        Assert.That(ids, Is.Ordered.Ascending.And.Unique);
    }

    /// <summary>
    /// 3725 seconds are 1 hour, 2 minutes and 5 seconds. The simple form shows hours and minutes
    /// from one hour on, and minutes and seconds below that. Hours don't start again after 24:
    /// 90000 seconds are 25 hours.
    /// </summary>
    [TestCase(3725, "01:02:05", "01:02")]
    [TestCase(3599, "00:59:59", "59:59")]
    [TestCase(90000, "25:00:00", "25:00")]
    public void Times_read_like_clocks(int seconds, string full, string simple)
    {
        Assert.That(Tools.Instance.GetTimeFormat(seconds), Is.EqualTo(full));
        Assert.That(Tools.Instance.GetTimeFormatSimple(seconds), Is.EqualTo(simple));
    }

    [Test]
    public void Days_and_hours_change_at_the_full_hour_of_utc()
    {
        const int hour = 3600;
        const int day = 24 * hour;
        Assert.That(Tools.Instance.CheckIsSameDay(0, day - 1), Is.True);
        Assert.That(Tools.Instance.CheckIsSameDay(day - 1, day), Is.False);
        Assert.That(Tools.Instance.CheckIsSameHour(hour, 2 * hour - 1), Is.True);
        Assert.That(Tools.Instance.CheckIsSameHour(hour - 1, hour), Is.False);
        // Both are the first hour of a day, but of different days, so comparing the hour of the
        // day alone isn't enough.
        Assert.That(Tools.Instance.CheckIsSameHour(0, day), Is.False);
    }

    /// <summary>
    /// A repeated name collects its values with a comma, and a name without "=" has an empty value.
    /// An address that begins with the question mark gives no parameters.
    /// </summary>
    [TestCase("https://a/b?x=1&y&x=2", "x=1,2 y=")]
    [TestCase("?x=1", "")]
    [TestCase("https://a/b", "")]
    public void Parameters_of_an_address(string url, string expected)
    {
        var parameters = Tools.Instance.GetQueryParams(url);

        Assert.That(string.Join(' ', parameters.AllKeys.Select(key => $"{key}={parameters[key]}")), Is.EqualTo(expected));
    }
}
