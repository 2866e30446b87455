/*
 * Times World.Step while 100 copies of one actor walk and stop. Run builds the crowd once and
 * passes it to 30 measurements of 600 frames each, then prints the cost of a frame.
 */
using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>A hundred people who walk, and stop now and then.</summary>
internal static class AnimationBench
{
    private const int Frames = 600;

    public static void Run()
    {
        var look = Resources.Load<ObjectTemplate>("Prefab/Actor/Looks/Player1")!;
        var animator = look.Root.AddComponent<Animator>();
        (animator.machine, animator.hasRandomPhase) = (Resources.Load<StateMachine>("Animation/Person"), true);
        var crowd = Enumerable.Range(0, 100).Select(_ => look.Copy<Animator>()).ToArray();

        // Tuples compare by their first value, so Min picks the fastest pass, and the bytes
        // printed are those of that same pass.
        var (milliseconds, bytes) = Enumerable.Range(0, 30).Select(_ => Measure(crowd)).Min();
        Console.WriteLine($"{milliseconds:0.000} ms and {bytes} bytes a frame");
    }

    private static (double Milliseconds, long Bytes) Measure(Animator[] crowd)
    {
        var (start, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        for (var frame = 0; frame < Frames; frame++)
        {
            for (var i = 0; i < crowd.Length; i++)
            {
                // The index shifts each one's rhythm so that they don't all switch at once: number
                // 0 idles in frames 50 to 59, number 10 already in frames 40 to 49.
                crowd[i].SetTrigger((frame + i) % 60 < 50 ? "playWalkTrigger" : "playIdelTrigger");
                crowd[i].Transform.Position = new Vector2(frame * 0.04f, 0);
            }
            World.Step(1 / 60f);
        }
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames, (GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames);
    }
}
