using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>
/// A growing crowd on three floors of a house of four hundred. They pass through each other and look around in every step.
/// What one actor costs should not depend on how many there are.
/// </summary>
internal static class PhysicsBench
{
    private const int Steps = 300;

    private static readonly Vector2 roomSize = new(7f, 4.7f);
    private static readonly int walls = Layers.Mask("Wall");
    private static readonly int stairs = Layers.Mask("Stairs");
    private static readonly List<Body> zombies = [];
    private static readonly List<RayHit> hits = [];

    public static void Run()
    {
        Physics.Ignore("Zombie", "Zombie");
        for (var i = 0; i < 400; i++) Put("Wall", new Vector2(i % 40, i / 40) * roomSize, roomSize with { Y = 0.3f });
        foreach (var count in (int[])[100, 400, 1600])
        {
            while (zombies.Count < count) AddZombie();
            for (var warmingUp = Stopwatch.StartNew(); warmingUp.Elapsed.TotalSeconds < 2;) Step();
            Report(count);
        }
    }

    private static void Report(int count)
    {
        var times = new (double Rays, double Bodies)[Steps];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Steps; i++) times[i] = Step();
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;

        // The middle of each figure: other programs disturb single steps.
        var rays = times.Select(time => time.Rays).Median();
        var bodies = times.Select(time => time.Bodies).Median();
        Console.WriteLine($"{count} actors: rays {rays:0.00} ms, bodies {bodies:0.00} ms, {garbage / Steps} bytes of garbage a step");
    }

    private static (double Rays, double Bodies) Step()
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < zombies.Count; i++)
        {
            var ahead = new Vector2(MathF.Sin((float)Time.Now + i) < 0 ? -1 : 1, 0);
            zombies[i].Velocity = zombies[i].Velocity with { X = ahead.X };
            Physics.CastRay(zombies[i].Transform.Position, ahead, 8f, walls, hits);
            Physics.CastRay(zombies[i].Transform.Position, -Vector2.UnitY, 10f, walls, hits);
            Physics.CastRay(zombies[i].Transform.Position, ahead, float.PositiveInfinity, stairs, hits);
        }
        var rays = Stopwatch.GetElapsedTime(start);
        World.Step(Time.FixedDelta);
        return (rays.TotalMilliseconds, (Stopwatch.GetElapsedTime(start) - rays).TotalMilliseconds);
    }

    private static void AddZombie()
    {
        var place = new Vector2(Dice.Range(10f, 14f), zombies.Count % 3) * roomSize + new Vector2(0f, 1.1f);
        var box = Put("Zombie", place, new Vector2(1f, 1.8f));
        box.friction = 0f;
        zombies.Add(box.SceneObject.AddComponent<Body>());
        zombies[^1].canTurn = false;
    }

    private static BoxCollider Put(string layer, Vector2 place, Vector2 size)
    {
        var box = new SceneObject(layer) { Layer = Layers.Number(layer), Transform = { Position = place } }.AddComponent<BoxCollider>();
        box.size = size;
        return box;
    }
}
