/*
 * Runs a MainLoop component against a made-up server and watches two of its duties: ending a
 * weapon change that hangs, and sending logged errors to the server. Time passes only through
 * game.Step, so the tests choose exactly when a limit is reached. Reports decodes what the server
 * received, and the tests compare that with what was logged.
 */
using KeepTheLamp.Tests.Net;
using Pb;

namespace KeepTheLamp.Tests.Core.Scenes;

public sealed class MainLoopTests : PlayedTest
{
    private MadeUpServer server;

    [SetUp]
    public void Begin()
    {
        // Server and address are in place before MainLoop takes its first step.
        Web.ConnectTo(server = new MadeUpServer());
        GlobalConfig.GAME_SERVER_URL = "https://made.up/game";
        new SceneObject("MainLoop").AddComponent<MainLoop>();
        game.Step();
    }

    [Test]
    public void A_change_of_weapon_that_gets_stuck_is_over_after_five_seconds()
    {
        GameVariable.IsChangeWeaponFinish = false;

        // The two steps enclose the limit: 4.9 seconds is too early, 5.1 seconds in total is late
        // enough.
        game.Step(4.9f);
        Assert.That(GameVariable.IsChangeWeaponFinish, Is.False);
        game.Step(0.2f);
        Assert.That(GameVariable.IsChangeWeaponFinish, Is.True);
    }

    [Test]
    public void Errors_are_reported_but_not_the_same_one_twice_in_a_row()
    {
        LogWatch.Expect("no water");
        LogWatch.Expect("no bread");
        // Four errors make three reports. The second "no water" equals the one before it and is
        // dropped, the last one follows "no bread" and counts again. The warning isn't sent.
        foreach (var text in new[] { "no water", "no water", "no bread", "no water" }) Log.Error(text);
        Log.Warning("clouds");
        game.Step();

        Assert.That(Reports().Select(report => report.Split('\n')[0]),
            Is.EqualTo(new[] { "Error: no water", "Error: no bread", "Error: no water" }));
    }

    [Test]
    public void A_flood_of_long_errors_is_cut_short_until_the_next_minute()
    {
        LogWatch.Expect("no water");
        // The number makes each text different, so the rule against repeats doesn't swallow them.
        // Of 50 errors with over 20,000 characters each, 20 reports arrive, each below 8192
        // characters.
        for (var n = 0; n < 50; n++) Log.Error($"no water {n}" + new string('!', 20_000));
        game.Step();
        Assert.That(Reports().Select(report => report.Length), Has.Exactly(20).Items.And.All.LessThan(8192));

        game.Step(61f);
        Log.Error("no water at all");
        game.Step();
        Assert.That(Reports().Last(), Does.StartWith("Error: no water at all"));
    }

    [Test]
    public void A_report_that_fails_is_not_reported_in_turn()
    {
        LogWatch.Expect("no water");
        Log.Error("no water");
        game.Step();
        // Makes the report under way fail. If that failure were reported too, each failed report
        // would cause the next one.
        server.HangUp();
        game.Step(0.1f);

        Assert.That(Reports(), Has.Exactly(1).Items);
    }

    [Test]
    public void Without_a_network_nothing_is_reported()
    {
        LogWatch.Expect("no water");
        App.Reachability = Reachability.None;

        Log.Error("no water");
        game.Step(0.1f);

        Assert.That(Reports(), Is.Empty);
    }

    /// <summary>
    /// Cuts six bytes off the front and four off the end of each frame, which leaves the protobuf
    /// message. It reads each frame as an error report, so a test that uses it must not cause other
    /// requests.
    /// </summary>
    private IEnumerable<string> Reports() => server.Received.Select(frame => ErrorStackTraceRequest.Parser.ParseFrom(frame[6..^4]).Error);
}
