/*
 * Prices behavior trees by running a hundred actors that all use one loaded tree. Run first lets
 * Resources answer with the text built here, then times the making of actors, and last the
 * stepping of the world with them. AddActor does the work of one actor for both the untimed first
 * and the timed rest.
 */
using System.Diagnostics;
using System.Text;

namespace KeepTheLamp.Bench;

/// <summary>What it costs to give a new zombie a tree of two hundred tasks, and to tick a hundred of them.</summary>
internal static class TreeBench
{
    private const int Actors = 100, Frames = 600;

    private static readonly string text = $"""
        <Tree>
          <Define name="Refused"><IsAbove value="$command" limit="1"/><Try><Wait seconds="1"/><Hold/></Try></Define>
          <Loop><Until>
            <IsAbove value="$alarm"/>
            <Sel>{string.Concat(Enumerable.Repeat("<Refused/>", 32))}<Wait seconds="0.05" upTo="0.4"/></Sel>
          </Until></Loop>
        </Tree>
        """;

    public static void Run()
    {
        Resources.Delivered = (path, _) => path == "Bench" ? Encoding.UTF8.GetBytes(text) : null;
        var file = Resources.Load<ExternalTree>("Bench");
        // The first actor is made before the watch starts, so one-time work such as compiling
        // methods stays out of the average. That leaves 99 to divide by.
        AddActor(file);

        var watch = Stopwatch.StartNew();
        for (var i = 1; i < Actors; i++) AddActor(file);
        Console.WriteLine($"a new tree: {watch.Elapsed.TotalMilliseconds / (Actors - 1):0.000} ms");

        // These 600 steps of 1/60 second let ten seconds of game time pass unmeasured, so that the
        // second loop finds warm code.
        for (var frame = 0; frame < Frames; frame++) World.Step(1 / 60f);
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        watch.Restart();
        for (var frame = 0; frame < Frames; frame++) World.Step(1 / 60f);
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Console.WriteLine(
            $"{Actors} trees: {watch.Elapsed.TotalMilliseconds / Frames:0.000} ms and {garbage / Frames} bytes of garbage a frame");
    }

    private static void AddActor(ExternalTree? file)
    {
        var tree = new SceneObject("Zombie").AddComponent<BehaviorTree>();
        tree.tree = file;
        tree.Wake();
    }
}
