/*
 * Measures a fight from several sides, one after the other, in a single arena. Measure sets the
 * order, and the parts depend on it: each takes over the camera, the crowd and the warmed-up code
 * that the one before has left. Nearly every figure comes from Play, which steps and draws a
 * number of frames and returns one Frame for each, and from Usual, which reduces them to medians.
 * The parts then print a median, or the difference between two of them.
 */
using System.Diagnostics;
using KeepTheLamp.Engine.Tests;
using KeepTheLamp.Tests;
using SkiaSharp;

namespace KeepTheLamp.Bench;

/// <summary>
/// A crowd of the dead in a large building. A step should grow with the crowd and no faster, zooming should leave no
/// trace, and nothing should stall when it first appears.
/// </summary>
internal sealed class FightBench(SKCanvas canvas)
{
    private const float NormalSize = 7;
    private const int Numbers = 30;
    private const int Few = 100, Many = 400, Rounds = 5;

    private readonly Camera camera = new SceneObject("Camera") { Transform = { Position = new Vector2(0, 2) } }.AddComponent<Camera>();
    private readonly List<SceneObject> zombies = [];

    /// <summary>Times are milliseconds: of this thread alone, but for the graphics card's.</summary>
    /// <param name="Recording">What it takes to tell the card what to draw.</param>
    /// <param name="Card">What the card, or what stands in for one, takes after that.</param>
    private readonly record struct Frame(double Step, double Recording, double Card, long Garbage, int DrawCalls);

    public static void Run()
    {
        using var surface = BenchSurface.Make();
        using var game = new LoggedInGame();
        game.NewRun().GoElsewhere();
        new FightBench(surface.Canvas).Measure();
    }

    /// <summary>
    /// FirstHit comes before GrowingNumbers, or its number would no longer be the first one drawn.
    /// LookAway is last because it moves the camera away and doesn't bring it back.
    /// </summary>
    private void Measure()
    {
        camera.size = NormalSize;
        Rehearsal.Run(canvas);
        Arena.Build();
        // The runtime makes its fastest code only for methods that have run for a while.
        SetCrowd(Few);
        Play(600);
        FirstHit();
        GrowingNumbers();
        Zooms();
        Crowds();
        Cannonade();
        LookAway();
    }

    /// <summary>
    /// Replaces the whole crowd instead of adding to it. Numbers start at 0 again, so crowds of one
    /// size have the same looks on the same floors, and only the places along the floor are diced.
    /// </summary>
    private void SetCrowd(int count)
    {
        zombies.ForEach(zombie => zombie.Destroy());
        zombies.Clear();
        while (zombies.Count < count) zombies.Add(Arena.AddZombie(zombies.Count));
    }

    /// <summary>The two crowds take turns, so that whatever else the machine does slows both alike.</summary>
    private void Crowds()
    {
        // ToList plays the rounds here, each with the small crowd before the large one.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Few: Fight(Few), Many: Fight(Many))).ToList();
        Report(Few, [.. rounds.SelectMany(round => round.Few)]);
        Report(Many, [.. rounds.SelectMany(round => round.Many)]);
        // Each ratio compares two crowds of the same round, so a slow spell of the machine largely
        // cancels out. Of the five sorted ratios, index 2 is the middle.
        var ratios = rounds.Select(round => Cost(round.Many) / Cost(round.Few)).Order().ToList();
        Console.WriteLine($"{Many} cost {ratios[Rounds / 2]:0.0} times as much as {Few} (from {ratios[0]:0.0} to {ratios[^1]:0.0})");

        Frame[] Fight(int count)
        {
            SetCrowd(count);
            // Four seconds of the game without drawing, in which the new crowd leaves its starting
            // places. The twenty frames after that are drawn but not counted.
            for (var i = 0; i < 200; i++) World.Step(1 / 50f);
            Play(20);
            return Play(100);
        }

        // The card's time is left out, so the ratio covers only the work of this thread.
        static double Cost(Frame[] frames) => Usual(frames).Step + Usual(frames).Recording;

        static void Report(int count, Frame[] frames)
        {
            // The median hides what happens in few frames, such as a hit. The average beside it
            // brings that garbage back in.
            var (usual, average) = (Usual(frames), frames.Average(frame => frame.Garbage));
            Console.WriteLine($"{count} zombies: step {usual.Step:0.00} ms, recording {usual.Recording:0.00} ms, " +
                $"{usual.DrawCalls} draw calls, {usual.Garbage} bytes of garbage ({average:0} on average, with hits and throws)");
        }
    }

    /// <summary>The same crowd on a defence night, before and under the fire of a full house. Nobody falls, nothing runs out.</summary>
    private void Cannonade()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;
        SetCrowd(Few);
        Play(50);
        Report("no cannons", Play(150));

        var platforms = Arena.AddCannons();
        // Six seconds under fire that are not reported, so that the next call measures cannons
        // already at work.
        Play(300, Refill);
        Report($"{platforms.Count} cannons", Play(260, Refill));
        Console.WriteLine("  damage: " + string.Join(", ", platforms.Select(platform => platform.weaponStuff!.weaponInfo.damage)));

        // Platforms and mode are put back, so that LookAway draws the crowd without them.
        platforms.ForEach(platform => platform.SceneObject.Destroy());
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;

        // Runs before each frame, outside the measured part of Play. The dead are passed over, so
        // nobody is brought back to life.
        void Refill(int frame)
        {
            foreach (var zombie in SceneObject.FindAll<ZombieObjectHolder>().Where(zombie => !zombie.IsDead()))
                zombie.vo!.blood = int.MaxValue / 2;
            foreach (var cannon in SceneObject.FindAll<SceneWeaponStuff>())
            {
                // Either need restores both figures, so a cannon that is only out of bullets gets
                // its full HP back too.
                if (cannon.NeedsBullets || cannon.NeedsRepair)
                    (cannon.Hp, cannon.Bullet) = (cannon.weaponInfo.HP, cannon.weaponInfo.maxBullet);
            }
        }

        static void Report(string what, Frame[] frames) => Console.WriteLine(
            $"{Few} zombies, {what}: step {frames.Average(frame => frame.Step):0.00} ms " +
            $"({frames.Max(frame => frame.Step):0.0} at worst), " +
            $"recording {Usual(frames).Recording:0.00} ms, {Usual(frames).DrawCalls} draw calls, " +
            $"{Usual(frames).Garbage} bytes of garbage ({frames.Average(frame => frame.Garbage):0} on average)");
    }

    private void FirstHit()
    {
        // What a frame costs before any number was shown. Both reports subtract it, so they tell
        // only what the new thing adds.
        var usual = Usual(Play(20));
        var number = MakeNumber(0);
        // One frame only, because a second would no longer show what the first appearance costs.
        // Making the number happens before it and is not in the figure.
        Report("number", Play(1)[0]);
        number.SceneObject.Destroy();

        zombies[1].GetComponent<IAttackableObject>()!.OnReceiveHitInfo(new HitInfoData { attackValue = 1 });
        Report("hit", Play(1)[0]);

        void Report(string what, Frame frame) =>
            Console.WriteLine(
                $"first {what}: recording {frame.Recording - usual.Recording:0.0} ms more, card {frame.Card - usual.Card:0.0} ms more");
    }

    private void GrowingNumbers()
    {
        var without = Usual(Play(60));
        var memory = Environment.WorkingSet;
        var numbers = Enumerable.Range(0, Numbers).Select(MakeNumber).ToList();
        var with = Usual(Play(200, frame =>
        {
            // Scales run from 0.6 up to 1.8 and start over, each number at another point: number 2
            // in frame 10 has 0.6 + 0.317 + 0.226 = 1.143. So in each frame the numbers are drawn
            // at sizes they didn't have in the last one.
            for (var i = 0; i < Numbers; i++) numbers[i].Transform.LocalScale = new Vector2(0.6f + (frame * 0.0317f + i * 0.113f) % 1.2f);
        }));
        // The working set is that of the whole process, in bytes; shifting it by 20 gives
        // megabytes.
        Console.WriteLine($"{Numbers} growing numbers: recording {with.Recording - without.Recording:0.00} ms more, " +
            $"{with.DrawCalls - without.DrawCalls} more draw calls, {with.Garbage - without.Garbage} more bytes of garbage, " +
            $"{(Environment.WorkingSet - memory) >> 20} MB more memory");
        numbers.ForEach(number => number.SceneObject.Destroy());
    }

    private void Zooms()
    {
        ReportRest("before");
        var frames = new List<Frame>();
        for (var zoom = 1; zoom <= 20; zoom++)
        {
            // The remainder is taken before the 3 is added, so sizes stay from 3 to below 11: zoom
            // 1 goes to 6.7, zoom 3 to 3 + 11.1 % 8 = 6.1. The last goes back to the normal size,
            // so that the rest after it compares with the rest before and the later parts see the
            // same view.
            var (from, to) = (camera.size, zoom == 20 ? NormalSize : 3 + zoom * 3.7f % 8);
            // The camera arrives at frame 15 and rests for the other ten. The starting size was
            // read beforehand, as the camera's own changes with each frame.
            frames.AddRange(Play(25, frame => camera.size = float.Lerp(from, to, Math.Min(1, frame / 15f))));
        }
        // Twenty zooms of 25 frames give 500 times, so the figure for 99 of 100 is at index 495.
        var times = frames.Select(frame => frame.Recording).Order().ToList();
        Console.WriteLine(
            $"while zooming: recording {times[^1]:0.0} ms at worst, 99 of 100 under {times[times.Count * 99 / 100]:0.0} ms, " +
            $"at most {frames.Max(frame => frame.DrawCalls)} draw calls");
        ReportRest("after");
    }

    private void ReportRest(string when) =>
        Console.WriteLine($"at rest {when} twenty zooms: {Usual(Play(150)).DrawCalls} draw calls, atlas {Screen.AtlasBytes >> 20} MB");

    private void LookAway()
    {
        camera.Transform.Position = new Vector2(0, 1000);
        Console.WriteLine($"{SceneObject.FindAll<Sprite>().Count} sprites out of view: recording {Usual(Play(100)).Recording:0.00} ms");
    }

    private static WorldText MakeNumber(int i)
    {
        // Ten to a row: number 12 is at (-5, 2) and reads -173.
        var number =
            new SceneObject("Number") { Transform = { Position = new Vector2(i % 10 * 2 - 9, i / 10 * 2) } }.AddComponent<WorldText>();
        (number.text, number.size) = ($"-{17 + i * 13}", 50);
        return number;
    }

    /// <summary>
    /// The action gets the frame's number and runs before the counters are read, so its time and
    /// garbage are not in the frame. Garbage covers the step and the recording, but not the card.
    /// </summary>
    private Frame[] Play(int count, Action<int>? before = null)
    {
        var frames = new Frame[count];
        for (var i = 0; i < count; i++)
        {
            before?.Invoke(i);
            var garbage = GC.GetAllocatedBytesForCurrentThread();
            // The static lambdas capture nothing, and the canvas is handed in instead. Otherwise
            // the measuring itself would leave garbage in each frame.
            var step = Milliseconds(canvas, static _ => World.Step(1 / 50f));
            var recording = Milliseconds(canvas, static canvas => Screen.DrawMoving(canvas, App.ScreenSize));
            garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
            // Wall time here, unlike above: while the thread only waits for the card, its own
            // clock would hardly move.
            var flushed = Stopwatch.GetTimestamp();
            BenchSurface.FinishDrawing();
            var card = Stopwatch.GetElapsedTime(flushed).TotalMilliseconds;
            frames[i] = new Frame(step, recording, card, garbage, Screen.DrawCalls);
        }
        return frames;
    }

    private static double Milliseconds(SKCanvas canvas, Action<SKCanvas> work)
    {
        var start = ThreadClock.Milliseconds;
        work(canvas);
        return ThreadClock.Milliseconds - start;
    }

    /// <summary>The middle of each figure: other programs disturb single frames.</summary>
    private static Frame Usual(Frame[] frames)
    {
        // Each figure has its own median, so the result need not match any one frame that was
        // played.
        return new Frame(
            Middle(f => f.Step), Middle(f => f.Recording), Middle(f => f.Card), Middle(f => f.Garbage), Middle(f => f.DrawCalls));

        T Middle<T>(Func<Frame, T> figure) => frames.Select(figure).Median();
    }
}
