using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>A hundred zombies who walk, and look for somebody in each frame, in a house of four hundred walls.</summary>
internal static class PhysicsBench
{
    private const int Frames = 600;

    public static void Run()
    {
        for (var i = 0; i < 400; i++) Put("Wall", new Vector2(i % 40 * 7f, i / 40 * 4.7f), new Vector2(7f, 0.3f));
        var zombies = Enumerable.Range(0, 100).Select(i =>
        {
            var body = Put("Zombie", new Vector2(i * 2.5f, i % 10 * 4.7f + 1.2f), new Vector2(0.8f, 1.8f)).SceneObject.AddComponent<Body>();
            body.canTurn = false;
            return body;
        }).ToList();

        var hits = new List<RayHit>();
        for (var frame = 0; frame < Frames; frame++) Step(zombies, hits);

        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        for (var frame = 0; frame < Frames; frame++) Step(zombies, hits);
        var milliseconds = watch.Elapsed.TotalMilliseconds / Frames;
        Console.WriteLine($"{milliseconds:0.00} ms and {(GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames} bytes a frame");
    }

    private static void Step(List<Body> zombies, List<RayHit> hits)
    {
        foreach (var zombie in zombies)
        {
            zombie.Velocity = new Vector2(MathF.Sin((float)Time.Now), zombie.Velocity.Y);
            Physics.CastRay(zombie.Transform.Position, Vector2.UnitX, 10f, ~0, hits);
            Physics.CastRay(zombie.Transform.Position, -Vector2.UnitX, 10f, ~0, hits);
        }
        World.Step(1 / 60f);
    }

    private static BoxCollider Put(string name, Vector2 place, Vector2 size)
    {
        var box = new SceneObject(name) { Transform = { Position = place } }.AddComponent<BoxCollider>();
        box.size = size;
        return box;
    }
}
