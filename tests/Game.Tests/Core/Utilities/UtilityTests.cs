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
        clock.Resume();
        Assert.That(Time.Scale, Is.Zero);

        clock.Resume();
        clock.Resume();
        Assert.That(Time.Scale, Is.EqualTo(0.5f));

        clock.Pause();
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

    [TestCase(3, 3, TestName = "Three times")]
    [TestCase(0, 1, TestName = "None still means once")]
    [TestCase(-1, 10, TestName = "For ever")]
    public void Later_calls_come_while_the_game_is_paused_and_the_scene_changes(int repeatTime, int expected)
    {
        var calls = 0;
        QBCallLaterAgent.QBCallLater(() => calls++, gapSecond: 1, repeatTime);
        QBTimeScale.instance.Pause();
        game.GoElsewhere();

        for (var second = 0; second < 10; second++) game.Step(1.01f);

        Assert.That(calls, Is.EqualTo(expected));
    }

    [Test]
    public void A_call_can_be_called_off_from_within()
    {
        var calls = 0;
        QBCallbackFunctionWrap? call = null;
        call = QBCallLaterAgent.QBCallLater(() =>
        {
            calls++;
            call!.Dispose();
        }, gapSecond: 0.1f, repeatTime: -1);

        game.Step(2);

        Assert.That(calls, Is.EqualTo(1));
    }

    [Test]
    public void Texts_survive_plain_letters()
    {
        Assert.That(QBGenerateUtils.String2Unicode("A守"), Is.EqualTo(@"\u0041\u5b88"));
        Assert.That(QBGenerateUtils.Unicode2String(@"\u0041 \u5B88 \uxyz"), Is.EqualTo(@"A 守 \uxyz"));
    }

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
        Assert.That(Tools.Instance.CheckIsSameDay(0, 86399), Is.True);
        Assert.That(Tools.Instance.CheckIsSameDay(86399, 86400), Is.False);
        Assert.That(Tools.Instance.CheckIsSameHour(3600, 7199), Is.True);
        Assert.That(Tools.Instance.CheckIsSameHour(3599, 3600), Is.False);
        Assert.That(Tools.Instance.CheckIsSameHour(0, 86400), Is.False);
    }

    [TestCase("https://a/b?x=1&y&x=2", "x=1,2 y=")]
    [TestCase("?x=1", "")]
    [TestCase("https://a/b", "")]
    public void Parameters_of_an_address(string url, string expected)
    {
        var parameters = Tools.Instance.GetQueryParams(url);

        Assert.That(string.Join(' ', parameters.AllKeys.Select(key => $"{key}={parameters[key]}")), Is.EqualTo(expected));
    }
}
