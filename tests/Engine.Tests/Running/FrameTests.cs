/*
 * Steps the World by hand and checks what happens within a frame and in which order: posted
 * actions, fixed steps, routines, tweens and drawing. Each test starts with a fresh World and one
 * object, the lamp, that carries the components, routines and tweens. Most results are gathered as
 * words in a list, where order or absence tells whether time, pausing, killing or a fault had the
 * right effect.
 */
using System.Runtime.CompilerServices;

namespace KeepTheLamp.Engine.Tests.Running;

public sealed class Ticker : Component
{
    public readonly List<string> Seen = [];

    protected override void OnFixedStep() => Seen.Add("fixed");

    protected override void OnFrame() => Seen.Add("frame");

    protected override void OnLateFrame() => Seen.Add("late");
}

public sealed class FrameTests
{
    private SceneObject lamp;

    [SetUp]
    public void Begin()
    {
        // The World is static and outlives a test, so it is emptied before the lamp is made in it.
        World.Reset();
        lamp = new SceneObject("Lamp");
    }

    [Test]
    public void One_frame_runs_in_its_order()
    {
        var ticker = lamp.AddComponent<Ticker>();
        // A step without time gets the ticker's first frame over with; what it noted is thrown
        // away, so the list below holds one ordinary frame.
        World.Step(0);
        ticker.Seen.Clear();
        World.Post(() => ticker.Seen.Add("answer"));
        ticker.StartRoutine(EachFrame(ticker.Seen));
        lamp.Transform.TweenValue(() => 0, _ => ticker.Seen.Add("tween"), 1, 10);

        // Long enough for one fixed step of 0.02 seconds but not for two, hence a single "fixed".
        // The tween lasts 10 seconds, so it is still running and notes one change.
        World.Step(0.03f, () => ticker.Seen.Add("draw"));

        Assert.That(ticker.Seen, Is.EqualTo(new[] { "answer", "fixed", "frame", "routine", "tween", "late", "draw", "end" }));
    }

    [Test]
    public void A_paused_game_stops_game_time_and_nothing_else()
    {
        var ticker = lamp.AddComponent<Ticker>();
        var done = new List<string>();
        ticker.After(0.1f, () => done.Add("game wait"));
        ticker.StartRoutine(AfterReal(0.1f, () => done.Add("real wait")));
        lamp.Transform.TweenScale(2, 0.1f).Then(() => done.Add("tween"));
        lamp.Transform.TweenAngle(90, 0.1f).Unscaled().Then(() => done.Add("unscaled tween"));

        Time.Scale = 0;
        // 0.4 seconds pass, four times each wait. At scale 0 only the two that count real time may
        // end, while frames still run.
        for (var i = 0; i < 20; i++) World.Step(0.02f);
        Assert.That(done, Is.EquivalentTo(new[] { "real wait", "unscaled tween" }));
        Assert.That(ticker.Seen, Does.Not.Contain("fixed").And.Contains("frame"));

        // Besides ending the pause for this test, this shows that what waited was held up and not
        // lost.
        Time.Scale = 1;
        for (var i = 0; i < 20; i++) World.Step(0.02f);
        Assert.That(done, Is.EquivalentTo(new[] { "real wait", "unscaled tween", "game wait", "tween" }));
    }

    [Test]
    public void A_routine_ends_with_its_owners_activity_by_name_or_by_itself()
    {
        var ticker = lamp.AddComponent<Ticker>();
        var counted = 0;
        var byOwner = ticker.StartRoutine(Count());
        var byName = ticker.StartRoutine(Count(), "count");
        World.Step(0.02f);
        // Two routines count once each when started and once each in the step: 4.
        Assert.That(counted, Is.EqualTo(4), "the first step runs at once");

        ticker.StopRoutine("count");
        // Switching the owner off ends the routine for good. Switching it on again must not revive
        // it, so the count stays at 4.
        lamp.SetActive(false);
        lamp.SetActive(true);
        World.Step(0.02f);
        Assert.That((counted, byOwner.IsOver, byName.IsOver), Is.EqualTo((4, true, true)));

        IEnumerator<Wait> Count()
        {
            while (true)
            {
                counted++;
                yield return Wait.NextFrame;
            }
        }
    }

    [Test]
    public void A_tween_killed_in_its_own_step_stops_there_and_tells_nobody()
    {
        var steps = 0;
        var isEndTold = false;
        // Declared ahead because the action below uses the variable, which is filled only once the
        // tween is made. The action must therefore not run before the first World.Step.
        Tween tween = null!;
        tween = new Tween(lamp, 0.1f, _ =>
        {
            steps++;
            tween.Kill();
        }).Then(() => isEndTold = true);

        for (var i = 0; i < 10; i++) World.Step(0.05f);
        Assert.That((steps, isEndTold), Is.EqualTo((1, false)));
    }

    [Test]
    public void A_tween_swings_back_waits_and_plays_again()
    {
        var value = 0f;
        // Waits 0.1 seconds, goes to 1 in 0.1 and back to 0 in another 0.1. Keep lets it be played
        // again after its end.
        var tween = lamp.TweenValue(() => value, next => value = next, 1, 0.1f)
            .Ease(Ease.Linear).Delay(0.1f).Rounds(2, swingBack: true).Keep();

        Assert.That(After(0.1f), Is.EqualTo(0).Within(0.001f), "waits");
        Assert.That(After(0.1f), Is.EqualTo(1).Within(0.001f), "arrives");
        Assert.That(After(0.1f), Is.EqualTo(0).Within(0.001f), "comes back");
        tween.Play();
        // Already at 1 after 0.1 seconds, so a replay does not wait for the delay again.
        Assert.That(After(0.1f), Is.EqualTo(1).Within(0.001f), "plays again");
        Assert.That(After(0.1f), Is.EqualTo(0).Within(0.001f), "both ways");

        float After(float seconds)
        {
            World.Step(seconds);
            return value;
        }
    }

    [Test]
    public void A_faulty_component_does_not_stop_the_others()
    {
        using var log = new HeardLog();
        // Added before the ticker. Its fault in OnCreate must not come out of AddComponent, and
        // must not keep its OnFrame from being called, as the second text shows.
        lamp.AddComponent<Faulty>();
        var ticker = lamp.AddComponent<Ticker>();

        World.Step(0.02f);
        Assert.That(ticker.Seen, Contains.Item("frame"));
        Assert.That(log.Texts, Is.EqualTo(new[] { "InvalidOperationException: no oil", "InvalidOperationException: no wick" }));
    }

    [Test]
    public void A_tween_that_is_kept_to_be_played_again_goes_with_its_object()
    {
        var moth = MakeMoth();
        // One step after the destruction lets the World drop what it still holds, before the
        // collector looks.
        World.Step(0.02f);
        GC.Collect();
        Assert.That(moth.IsAlive, Is.False);

        // Kept as a call of its own, so that no local variable of the test still holds the moth
        // when garbage is collected.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference MakeMoth()
        {
            var moth = new SceneObject("Moth");
            // With a duration of 0 the tween is over after the next step, and only Keep could hold
            // on to it and, through it, to the moth.
            moth.Transform.TweenScale(2, 0).Keep();
            World.Step(0.02f);
            moth.Destroy();
            return new WeakReference(moth);
        }
    }

    private static IEnumerator<Wait> EachFrame(List<string> seen)
    {
        yield return Wait.NextFrame;
        seen.Add("routine");
        yield return Wait.EndOfFrame;
        seen.Add("end");
    }

    private static IEnumerator<Wait> AfterReal(float seconds, Action action)
    {
        yield return Wait.RealSeconds(seconds);
        action();
    }

    /// <summary>
    /// Throws both when created and in each frame, so a single step yields exactly two log texts.
    /// </summary>
    private sealed class Faulty : Component
    {
        protected override void OnCreate() => throw new InvalidOperationException("no oil");

        protected override void OnFrame() => throw new InvalidOperationException("no wick");
    }
}
