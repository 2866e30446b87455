using SkiaSharp;

namespace KeepTheLamp.Tests.Actors.Zombies;

public sealed class BodyTests
{
    private static readonly SKColor spark = SKColor.Parse("#e2492f");

    /// <summary>The templates of zombies and bosses.</summary>
    private static IEnumerable<string> Looks => Resources.PathsOf(typeof(ObjectTemplate))
        .Where(path => path.StartsWith("Prefab/Actor/Looks/Z") || path.StartsWith("Prefab/Actor/Looks/B"));

    [Test]
    public void Whoever_lies_dead_has_no_burning_eye()
    {
        using var game = new TestGame(1280, 720);
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        new SceneObject("Camera") { Transform = { Position = new Vector2(0, 1.5f) } }.AddComponent<Camera>().size = 2;
        using var all = Assert.EnterMultipleScope();
        foreach (var path in Looks)
        {
            var (kind, zombie) = (Path.GetFileName(path), new SceneObject("Zombie"));
            Resources.Load<ObjectTemplate>(path)!.Copy(zombie);
            var animator = zombie.AddComponent<Animator>();
            animator.machine = Resources.Load<StateMachine>("Animation/Actors/" + kind);

            animator.Play(ZombieBeatenProxy.DeadState);
            Assert.That(ShowsSpark(game), $"{kind} begins to fall");
            animator.Play(ZombieBeatenProxy.DeadState, progress: 1);
            Assert.That(ShowsSpark(game), Is.False, $"{kind} lies there");
            zombie.Destroy();
        }
    }

    private static bool ShowsSpark(TestGame game)
    {
        game.Step();
        using var picture = SKBitmap.Decode(Screen.Capture());
        return picture.Pixels.Any(pixel =>
            Math.Abs(pixel.Red - spark.Red) + Math.Abs(pixel.Green - spark.Green) + Math.Abs(pixel.Blue - spark.Blue) < 12);
    }
}
