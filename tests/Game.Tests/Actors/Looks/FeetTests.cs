namespace KeepTheLamp.Tests.Actors.Looks;

public sealed class FeetTests : LoggedInTest
{
    // How far a standing foot may slide: about two pixels in the normal view.
    private const float Slip = 0.03f;

    private const float AnkleHeight = 0.13f;

    [Test]
    public void Every_kind_of_enemy_plants_both_feet_in_turn()
    {
        const int framesPerStride = 50;
        game.GoElsewhere();
        var kinds = Enumerable.Range(1, 22).Select(i => $"Z{i:000}").Concat(Enumerable.Range(1, 7).Select(i => $"B{i:000}"));
        using var all = Assert.EnterMultipleScope();
        foreach (var kind in kinds)
        {
            var walker = new SceneObject(kind);
            var look = Resources.Load<ObjectTemplate>("Prefab/Actor/Looks/" + kind)!.Copy(walker);
            var feet = FeetOf(look);
            var animator = walker.AddComponent<Animator>();
            animator.machine = Resources.Load<StateMachine>("Animation/Actors/" + kind);
            animator.Play("Walk");
            for (var frame = 0; frame < 2 * framesPerStride; frame++)
            {
                walker.Transform.Position += new Vector2(animator.Stride / framesPerStride, 0);
                game.Step();
                foreach (var foot in feet) foot.Watch();
            }
            AssertSteps(kind, feet, animator.Stride);
            walker.Destroy();
        }
    }

    [TestCase(Key.D, false, 1.5f)]
    [TestCase(Key.A, false, 1.5f)]
    [TestCase(Key.D, true, 1.2f)]
    public void So_does_the_hero_under_the_keys(Key key, bool isWeak, float stride)
    {
        _ = new Yard(game);
        game.Hold(key);
        game.Step(0.5f);
        Yard.Hero.animator.SetBool("isWeak", isWeak);
        game.Step(0.2f);
        var feet = FeetOf(Yard.Hero.SceneObject.Find("Skeleton")!);
        for (var frame = 0; frame < 120; frame++)
        {
            Yard.Hero.animator.SetBool("isWeak", isWeak);
            game.Step();
            foreach (var foot in feet) foot.Watch();
        }
        AssertSteps("the hero", feet, stride);
    }

    [Test]
    public void Nobody_steps_against_a_wall()
    {
        _ = new Yard(game);
        Yard.Hero.Transform.Position = new Vector2(Yard.HalfWidth - 2, 0);
        game.Hold(Key.D);
        game.Step(2);
        var foot = Yard.Hero.SceneObject.Find("Skeleton/rfoot")!.Transform;
        var place = foot.Position;
        for (var frame = 0; frame < 30; frame++)
        {
            game.Step();
            Assert.That(Vector2.Distance(foot.Position, place), Is.LessThan(Slip));
        }
    }

    private static void AssertSteps(string who, Foot[] feet, float stride)
    {
        Assert.That(feet.Max(foot => foot.Slide), Is.LessThan(Slip), $"How far a planted foot of {who} slides");
        Assert.That(feet.Select(foot => foot.Prints.Count), Has.All.AtLeast(2), $"Footprints of {who}");
        Assert.That(Math.Abs(feet[0].Prints[^1] - feet[0].Prints[^2]), Is.EqualTo(stride).Within(Slip), $"The stride of {who}");
        var apart = Math.Abs(feet[0].Prints[^1] - feet[1].Prints[^1]);
        Assert.That(apart / stride, Is.InRange(0.3f, 0.7f), $"Where the far foot of {who} comes down");
    }

    /// <summary>The feet of a figure. An animal has none: its leg is one picture that reaches down to the floor.</summary>
    private static Foot[] FeetOf(SceneObject look) => look.Find("rfoot") != null
        ? [new(look.Find("rfoot")!.Transform, AnkleHeight), new(look.Find("lfoot")!.Transform, AnkleHeight)]
        : [.. new[] { "rleg1", "lleg1" }.Select(name => look.Find(name)!.Transform).Select(leg => new Foot(leg, leg.LocalPosition.Y))];

    private sealed class Foot(Transform piece, float aboveSole)
    {
        private bool isDown;

        public List<float> Prints { get; } = [];

        public float Slide { get; private set; }

        public void Watch()
        {
            var sole = Vector2.Transform(new Vector2(0, -aboveSole), piece.ToWorld);
            var floor = piece.SceneObject.Parent!.Transform.Position.Y;
            (var wasDown, isDown) = (isDown, sole.Y - floor < 0.004f);
            if (isDown && !wasDown) Prints.Add(sole.X);
            if (isDown) Slide = Math.Max(Slide, Math.Abs(sole.X - Prints[^1]));
        }
    }
}
