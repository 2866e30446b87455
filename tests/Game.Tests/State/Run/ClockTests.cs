/*
 * Drives the clock of the current run with SetTime and AddSecond and checks what hangs on it: the
 * day, hour and minute, the onDayChange event, the night buff and the end of timed buffs. Times
 * are seconds from the start of the run, built from Hour and Day. Where a test restarts the game,
 * it adds its handler afterwards, so that only later changes of day are counted.
 */
namespace KeepTheLamp.Tests.State.Run;

public sealed class ClockTests : WithGame
{
    private const int Hour = GameDateTime.HOUS_SECOND, Day = GameDateTime.DAY_SECOND;

    private static GameDateTime Clock => Run.date;

    /// <summary>
    /// Seconds are cut off, not rounded up: 59 of them still show minute 0. Days count from 0.
    /// </summary>
    [TestCase(3 * Day + 7 * Hour + 59, ExpectedResult = "3 7 0")]
    [TestCase(Day - 1, ExpectedResult = "0 23 59")]
    public string Shown(int seconds)
    {
        var clock = new GameDateTime { secondFromStart = seconds };
        clock.Recalculate();
        return $"{clock.day} {clock.hour} {clock.min}";
    }

    [Test]
    public void A_new_day_begins_once_however_long_the_step()
    {
        var days = 0;
        DelegateMgr.Instance.onDayChange.Add(() => days++);
        Clock.SetTime(Day - 120);
        Assert.That(days, Is.Zero);

        Clock.AddSecond(120);
        Clock.AddSecond(0);
        Assert.That((Clock.day, days), Is.EqualTo((1, 1)));
        // Three days in one step lift the day from 1 to 4 but call the handler once, so days goes
        // from 1 to 2.
        Clock.AddSecond(3 * Day);
        Assert.That((Clock.day, days), Is.EqualTo((4, 2)));
    }

    [Test]
    public void A_loaded_clock_begins_no_day()
    {
        Clock.SetTime(5 * Day + Hour);
        var days = 0;
        game.Restart();
        DelegateMgr.Instance.onDayChange.Add(() => days++);
        Clock.AddSecond(120);
        Assert.That((Clock.day, days), Is.EqualTo((5, 0)));
    }

    [Test]
    public void Nor_does_one_that_comes_back_from_the_last_defence_night()
    {
        Clock.SetTime(5 * Day + Hour);
        Game.SaveBackUp();
        Game.FinishSaving();
        var days = 0;
        DelegateMgr.Instance.onDayChange.Add(() => days++);
        Game.NewData();
        Game.LoadBackUpData(isLoadData: true);
        Assert.That((Clock.day, days), Is.EqualTo((5, 0)));
    }

    [Test]
    public void Each_night_makes_itself_felt_even_after_one_that_was_bought_off()
    {
        static bool IsDark() => Player.HasBuff(GlobalConfig.BUFF_ID_IN_NIGHT);

        Clock.SetTime(20 * Hour);
        Assert.That(IsDark(), Is.True);
        Player.RemoveBuffVo(GlobalConfig.BUFF_ID_IN_NIGHT);
        Clock.AddSecond(Hour);
        Assert.That(IsDark(), Is.False, "not twice in one night");

        // 21:00 and 8 hours make 05:00, which closes the first night; 15 more lead to 20:00, when
        // the buff must come again although it was removed before.
        Clock.AddSecond(8 * Hour);
        Clock.AddSecond(15 * Hour);
        Assert.That(IsDark(), Is.True, "the next night comes");
        Clock.AddSecond(9 * Hour);
        Assert.That(IsDark(), Is.False, "at five it is over");
    }

    [Test]
    public void Buffs_end_on_the_second()
    {
        Player.AddBuffVo(new BuffVo { buffID = "short", finishTime = 30000, durationTime = 600 });
        Player.AddBuffVo(new BuffVo { buffID = "endless" });
        Clock.SetTime(29999);
        Assert.That(Player.HasBuff("short"), Is.True);
        // The buff holds at 29999 and is gone at 30000, its finishTime. The one without a
        // finishTime stays.
        Clock.AddSecond(1);
        Assert.That(Player.buffVoList.Select(buff => buff.buffID), Is.EqualTo(new[] { "endless" }));
    }
}
