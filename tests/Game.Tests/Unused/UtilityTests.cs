/*
 * Checks three helpers: the words made for names, calls put off until later, and Unicode escapes.
 * The tests of later calls count them in a captured local while steps move the time on.
 */
namespace KeepTheLamp.Tests.Unused;

public sealed class UtilityTests : PlayedTest
{
    [Test]
    public void No_two_names_share_a_word()
    {
        // Twenty-six letters can't make 52 different words alone, so some need two. Valid indices
        // run from 0 to 51, and the next test tries both neighbours.
        Assert.That(Enumerable.Range(0, 52).Select(QBEncryptCode.KEY), Is.Unique.And.All.Match("^[a-z]{1,2}$"));
        Assert.That(Enumerable.Range(0, 10).Select(QBEncryptCode.STRING), Is.Unique.And.All.Match("^[a-zA-Z]{8}$"));
    }

    [TestCase(-1)]
    [TestCase(52)]
    public void A_wrong_index_is_logged_and_gives_the_first_word(int index)
    {
        LogWatch.Expect($"KEY index {index} out of range");
        Assert.That(QBEncryptCode.KEY(index), Is.EqualTo(QBEncryptCode.KEY(0)));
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

        // Each step is slightly longer than the gap of one second, so each can bring one call: ten
        // for -1, one for 0.
        for (var second = 0; second < 10; second++) game.Step(1.01f);

        Assert.That(calls, Is.EqualTo(expected));
    }

    [Test]
    public void A_call_can_be_called_off_from_within()
    {
        var calls = 0;
        // Declared first because the callback refers to it. It is assigned by the time the
        // callback runs, as the first call comes only after the gap.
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
        // Hex digits are read in either case, and an escape that isn't hex stays as it is.
        Assert.That(QBGenerateUtils.Unicode2String(@"\u0041 \u5B88 \uxyz"), Is.EqualTo(@"A 守 \uxyz"));
    }
}
