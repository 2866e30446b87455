/*
 * Plays small scenes through the game loop and checks where bodies end up, what they touch and
 * what rays and circles find. Each test puts objects above a common floor whose top is at height
 * 0, lets time pass with game.Step, then reads positions, contact logs or hits. Helpers build the
 * scenes: Put places an object with one component, Drop makes a falling box, Float a weightless
 * one that a Hand can move by code in each frame or fixed step. The numbers expected rest on 60
 * frames and 50 fixed steps a second, so motion must be smoothed between the two.
 */
namespace KeepTheLamp.Engine.Tests.Physics;

using Physics = Engine.Physics;

public sealed class BodyTests : PlayedTest
{
    [SetUp]
    public void LayTheFloor()
    {
        // Centred at -0.5 and 1 high, the floor has its top at 0, so a box of side 1 rests with
        // its centre at 0.5. It reaches from -50 to 50 sideways.
        Put<BoxCollider>("Floor", new Vector2(0f, -0.5f)).size = new Vector2(100f, 1f);
    }

    [Test]
    public void What_falls_lands_and_comes_to_rest()
    {
        var box = Drop("Box", 3f);
        game.Step(seconds: 0.5f);
        // Free fall from 3 for half a second: g / 2 times 0.5 squared, which is the 0.25. The
        // tolerance leaves room for moving in steps instead of along the exact curve.
        Assert.That(box.Transform.Position.Y, Is.EqualTo(3f - 0.5f * Physics.Gravity * 0.25f).Within(0.15f));

        game.Step(seconds: 2f);
        Assert.That(box.Transform.Position.Y, Is.EqualTo(0.5f).Within(0.03f));
        Assert.That(box.IsAsleep);
    }

    [Test]
    public void It_moves_evenly_although_frames_and_fixed_steps_differ()
    {
        var box = Drop("Box", 5f);
        box.gravityScale = 0f;
        box.Velocity = new Vector2(6f, 0f);
        // A speed of 6 at 60 frames a second is 0.1 a frame. Showing bare fixed steps would give
        // uneven changes, such as 0.12 in one frame and 0 in another.
        Assert.That(ChangesInFrames(() => box.Transform.Position.X), Is.All.EqualTo(0.1f).Within(0.002f));
    }

    /// <summary>
    /// The speed is what must be seen in the end: turning or lifting leaves the body's own 6
    /// untouched, while pushing adds 3 to it and gives 9, or 0.15 a frame. A write to the Transform
    /// must thus neither stop the body nor be lost.
    /// </summary>
    private static IEnumerable<TestCaseData> Meddling =>
    [
        Meddle("Turned in each frame", 6f, body => body.Transform.Angle += 3f),
        Meddle("Turned round in each frame", 6f, body => body.Transform.Angle += 180f),
        Meddle("Lifted in each frame", 6f, body => body.Transform.Position += new Vector2(0f, 0.01f)),
        Meddle("Pushed on in each frame", 9f, body => body.Transform.Position += new Vector2(3f * Time.Delta, 0f)),
        Meddle("Pushed on in each fixed step", 9f, inStep: body => body.Transform.Position += new Vector2(3f * Time.FixedDelta, 0f)),
    ];

    [TestCaseSource(nameof(Meddling))]
    public void Whoever_is_moved_by_hand_too_keeps_an_even_speed(float speed, Action<Body>? inFrame, Action<Body>? inStep)
    {
        var box = Float(inFrame, inStep);
        box.Velocity = new Vector2(6f, 0f);
        Assert.That(ChangesInFrames(() => box.Transform.Position.X), Is.All.EqualTo(speed / 60f).Within(0.002f));
    }

    [Test]
    public void Spin_is_even_too()
    {
        var spun = Float();
        (spun.spinDrag, spun.AngularVelocity) = (0f, 600f);
        // 600 degrees a second over 60 frames is 10 a frame. Drag is set to 0, since it would slow
        // the spin.
        Assert.That(ChangesInFrames(() => spun.Transform.Angle), Is.All.EqualTo(10f).Within(0.05f));
        spun.SceneObject.Destroy();

        // Turning by hand gives the same rate: 12 degrees in each of 50 fixed steps is also 600 a
        // second, and must be spread evenly over the frames.
        var turned = Float(inStep: body => body.Transform.Angle += 12f);
        Assert.That(ChangesInFrames(() => turned.Transform.Angle), Is.All.EqualTo(10f).Within(0.05f));
    }

    /// <summary>
    /// Six frames last as long as five fixed steps, so the six values of framesBefore start the
    /// jump at each point of that pattern, both from a frame and from a fixed step.
    /// </summary>
    [Test]
    public void A_jump_is_exact_and_not_shown_on_its_way([Range(0, 5)] int framesBefore, [Values] bool isInStep)
    {
        var mustJump = false;
        var box = isInStep ? Float(inStep: Jump) : Float(inFrame: Jump);
        box.Velocity = new Vector2(6f, 0f);
        for (var frame = 0; frame < 3 + framesBefore; frame++) game.Step();

        // Runs until Jump has cleared the flag, because a frame may pass without a fixed step. The
        // place is then compared without tolerance: a picture blended between the old place and 20
        // would fail.
        for (mustJump = true; mustJump;) game.Step();
        Assert.That(box.Transform.Position.X, Is.EqualTo(20f));
        game.Step(seconds: 0.1f);
        Assert.That(box.Transform.Position.X, Is.EqualTo(20f));

        void Jump(Body body)
        {
            // Speed is zeroed along with the jump, so that the body must still be at exactly 20 a
            // tenth of a second later.
            if (mustJump) (body.Transform.Position, body.Velocity, mustJump) = (new Vector2(20f, 5f), Vector2.Zero, false);
        }
    }

    /// <summary>
    /// Runs with the load made before the carrier and after it, so that the result can't depend on
    /// which of the two bodies is handled first.
    /// </summary>
    [Test]
    public void A_body_that_is_carried_keeps_its_place_on_the_carrier([Values] bool isOlder)
    {
        var (first, second) = (Put<Body>("First", new Vector2(0f, 5f)), Put<Body>("Second", new Vector2(0f, 5f)));
        var (load, carrier) = isOlder ? (first, second) : (second, first);
        load.isKinematic = carrier.isKinematic = true;
        load.SceneObject.SetParent(carrier.SceneObject);
        load.Transform.LocalPosition = Vector2.UnitX;
        // Only the carrier gets a speed. The load must move by the same 0.1 a frame while its
        // local place stays at 1: moved twice or a step late, it would drift or jerk.
        carrier.Velocity = new Vector2(6f, 0f);

        Assert.That(ChangesInFrames(() => load.Transform.Position.X), Is.All.EqualTo(0.1f).Within(0.002f));
        Assert.That(load.Transform.LocalPosition.X, Is.EqualTo(1f).Within(0.002f));
    }

    [Test]
    public void A_walker_does_not_stumble_where_two_floors_meet([Values(0.7f, 1.3f, 3f, 6f)] float speed)
    {
        // Tiles 1.7 wide stand 1.7 apart, so they meet without a gap, with their tops at 4.73 +
        // 0.15 = 4.88. They end at 67.15, beyond the 60 that the fastest walker covers.
        for (var i = 0; i < 40; i++) Put<BoxCollider>("Tile", new Vector2(i * 1.7f, 4.73f)).size = new Vector2(1.7f, 0.3f);
        // Only X is set anew in each fixed step. Y is kept, or gravity could not hold the walker
        // down on the tiles.
        var walker = Float(inStep: body => body.Velocity = body.Velocity with { X = speed });
        walker.GetComponent<BoxCollider>()!.friction = 0f;
        (walker.Transform.Position, walker.gravityScale, walker.canTurn) = (new Vector2(0f, 5.6f), 1f, false);
        game.Step(seconds: 10f);

        // The tolerance is 0.04 seconds of walking, or two fixed steps, so getting stuck at a seam
        // for longer shows.
        Assert.That(walker.Transform.Position.X, Is.EqualTo(10f * speed).Within(0.04f * speed));

        // The kerb's near side is at wall - 0.5 and the walker is half a unit wide to each side,
        // so he must halt at wall - 1. The kerb rises just 0.15 above the tiles, which tells a
        // real edge from a mere seam.
        var wall = walker.Transform.Position.X + 1.5f;
        Put<BoxCollider>("Kerb", new Vector2(wall, 4.88f)).size = new Vector2(1f, 0.3f);
        game.Step(seconds: 2f);
        Assert.That(walker.Transform.Position.X, Is.EqualTo(wall - 1f).Within(0.03f), "A real step still stops him");
    }

    [Test]
    public void Whoever_is_put_somewhere_else_stays_there()
    {
        var box = Drop("Box", 0.5f);
        game.Step(seconds: 1.5f);
        // Still above the floor, which ends at 50, so nothing but a return to the old place could
        // change X.
        box.Transform.Position = new Vector2(20f, 0.5f);
        game.Step(seconds: 0.5f);

        Assert.That(box.Transform.Position.X, Is.EqualTo(20f).Within(0.01f));
    }

    /// <summary>
    /// The object is switched off inside its own collision callback, while the physics step is
    /// still reporting contacts. The landing must be told exactly once all the same.
    /// </summary>
    [Test]
    public void A_grenade_may_vanish_in_the_moment_it_lands()
    {
        var grenade = Drop("Grenade", 2f);
        var log = grenade.SceneObject.AddComponent<ContactDiary>();
        grenade.SceneObject.AddComponent<GoneOnHit>();
        game.Step(seconds: 2f);

        Assert.That(log.Lines, Is.EqualTo(new[] { "hit Floor" }));
        Assert.That(grenade.SceneObject.IsActive, Is.False);
    }

    [Test]
    public void A_trap_knows_who_enters_stays_and_leaves()
    {
        var trap = Put<BoxCollider>("Trap", new Vector2(2f, 1f));
        trap.isTrigger = true;
        var log = trap.SceneObject.AddComponent<ContactDiary>();
        var walker = Drop("Walker", 1f);
        walker.gravityScale = 0f;
        walker.Velocity = new Vector2(10f, 0f);
        // The trap spans 1.5 to 2.5, so a walker of width 1 touches it between 1 and 3. At speed
        // 10 he gets to 5, well past it.
        game.Step(seconds: 0.5f);

        // Staying is reported over and over, so repeats are dropped and only the order of the
        // first lines counts.
        Assert.That(log.Lines.Distinct(), Is.EqualTo(new[] { "enter Walker", "stay Walker", "exit Walker" }));
        Assert.That(walker.Transform.Position.X, Is.GreaterThan(4f), "Nobody was stopped");
    }

    [Test]
    public void To_turn_round_in_a_trap_is_not_to_enter_it_again()
    {
        var trap = Put<BoxCollider>("Trap", new Vector2(0f, 1f));
        trap.isTrigger = true;
        var log = trap.SceneObject.AddComponent<ContactDiary>();
        var walker = Drop("Walker", 0.5f);
        game.Step(seconds: 0.1f);
        // Forgets the entry made when the scene began. After the mirroring below, a new "enter" or
        // "exit" would mean that the contact was broken and made again.
        log.Lines.Clear();

        walker.Transform.LocalScale = new Vector2(-1f, 1f);
        game.Step(seconds: 0.1f);
        Assert.That(log.Lines.Distinct(), Is.EqualTo(new[] { "stay Walker" }));
    }

    [Test]
    public void A_body_that_comes_later_takes_the_colliders_along_that_were_there_before()
    {
        var box = Put<BoxCollider>("Box", new Vector2(0f, 3f));
        var lid = new SceneObject("Lid", box.SceneObject).AddComponent<CircleCollider>();
        // Added last on purpose: both colliders, the one on the child too, already exist without a
        // body and must be handed over to this one.
        box.SceneObject.AddComponent<Body>();
        game.Step(seconds: 2f);

        Assert.That(box.Transform.Position.Y, Is.EqualTo(0.5f).Within(0.03f), "It fell, and the floor stopped it");
        Assert.That(lid.Whole, Is.SameAs(box.SceneObject));
    }

    [Test]
    public void What_somebody_picks_up_does_not_push_him()
    {
        var hero = Drop("Hero", 0.5f);
        var crate = Put<BoxCollider>("Crate", new Vector2(5f, 0.5f));
        game.Step(seconds: 0.1f);

        crate.SceneObject.SetParent(hero.SceneObject);
        // The crate now overlaps the hero by 0.7 by 0.5. As separate solids they would be forced
        // apart, so X stays at 0 only if both count as one body.
        crate.Transform.LocalPosition = new Vector2(0.3f, 0.5f);
        game.Step(seconds: 1f);
        Assert.That(hero.Transform.Position.X, Is.EqualTo(0f).Within(0.01f));
        var found = new List<Collider>();
        // The crate reaches 0.5 from its centre, so 0.7 is outside and 0.4 inside. Both points lie
        // clear of the hero, so the crate alone can be found.
        Physics.FindAt(crate.Transform.Position + new Vector2(0.7f, 0.7f), Layers.Mask("Default"), found);
        Assert.That(found, Is.Empty);
        Physics.FindAt(crate.Transform.Position + new Vector2(0.4f, 0.4f), Layers.Mask("Default"), found);
        Assert.That(found, Is.EqualTo(new[] { crate }));
    }

    [Test]
    public void A_speed_or_place_that_is_no_number_is_refused_before_it_harms_the_others()
    {
        var (box, other) = (Drop("Box", 0.6f), Drop("Other", 0.6f));
        // Normalizing a zero vector divides 0 by 0 and gives NaN. The setter must throw before the
        // value gets into the simulation, where it could spread to other bodies through contacts.
        Assert.That(() => box.Velocity = Vector2.Normalize(Vector2.Zero), Throws.InstanceOf<NotFiniteNumberException>());
        Assert.That(() => box.Transform.Position /= 0f, Throws.InstanceOf<NotFiniteNumberException>());

        game.Step(seconds: 1f);
        Assert.That(other.Transform.Position.Y, Is.GreaterThan(0.4f), "The floor still holds");
    }

    [Test]
    public void A_ray_tells_all_it_meets_nearest_first_and_where_it_began()
    {
        Put<BoxCollider>("Wall", new Vector2(5f, 1f));
        Put<BoxCollider>("Fog", new Vector2(3f, 1f)).isTrigger = true;
        var arm = new SceneObject("Arm", Drop("Somebody", 1f).SceneObject).AddComponent<CircleCollider>();
        game.Step();

        var hits = new List<RayHit>();
        Physics.CastRay(new Vector2(0f, 1f), Vector2.UnitX, 10f, Layers.Mask("Default"), hits);

        // Somebody and Arm both surround the start, so both are at distance 0 and may come in
        // either order. Names are therefore compared without order, distances with it. The trigger
        // Fog is met like a solid.
        Assert.That(hits.Select(hit => hit.Part.Name), Is.EquivalentTo(new[] { "Somebody", "Arm", "Fog", "Wall" }));
        Assert.That(hits.Select(hit => MathF.Round(hit.Distance, 1)), Is.EqualTo(new[] { 0f, 0f, 2.5f, 4.5f }));
        // Part is the object that has the collider, Whole the one that has the body: a hit on the
        // arm leads to Somebody.
        Assert.That(hits.Find(hit => hit.Collider == arm).Whole.Name, Is.EqualTo("Somebody"));
    }

    [Test]
    public void Who_turns_round_takes_his_shield_along()
    {
        var constable = Drop("Constable", 1f);
        var shield = new SceneObject("Shield", constable.SceneObject).AddComponent<BoxCollider>();
        shield.Transform.LocalPosition = new Vector2(2f, 0f);
        game.Step();
        constable.Transform.LocalScale = new Vector2(-1f, 1f);
        game.Step(seconds: 0.1f);

        var found = new List<Collider>();
        // Mirrored in X, the shield's local 2 becomes -2 in the world. Its collider must be found
        // there, not only its Transform.
        Physics.FindAt(constable.Transform.Position + new Vector2(-2f, 0f), Layers.Mask("Default"), found);
        Assert.That(found, Does.Contain(shield));
    }

    [Test]
    public void Layers_can_walk_through_each_other()
    {
        Physics.Ignore("Ghost", "Default");
        var ghost = Drop("Ghost", 2f);
        ghost.SceneObject.Layer = Layers.Number("Ghost");
        game.Step(seconds: 1f);

        // The floor's underside is at -1, so a centre below that has gone right through.
        Assert.That(ghost.Transform.Position.Y, Is.LessThan(-1f));
    }

    [Test]
    public void Whoever_lies_still_and_changes_his_layer_is_sought_there_at_once_and_loses_the_floor()
    {
        Physics.Ignore("Ghost", "Default");
        var ghost = Drop("Ghost", 0.5f);
        game.Step(seconds: 2f);
        // No step follows before the casts, so the new layer must count for queries at once. The
        // body has lain still for a while, and must fall again although nothing pushes it.
        ghost.SceneObject.Layer = Layers.Number("Ghost");

        var hits = new List<RayHit>();
        Physics.CastRay(new Vector2(0f, 5f), -Vector2.UnitY, 10f, Layers.Mask("Ghost"), hits);
        Assert.That(hits.Select(hit => hit.Part.Name), Is.EqualTo(new[] { "Ghost" }));
        // Uses the same list again. That Floor stands alone in it shows that a cast empties the
        // list first.
        Physics.CastRay(new Vector2(0f, 5f), -Vector2.UnitY, 10f, Layers.Mask("Default"), hits);
        Assert.That(hits.Select(hit => hit.Part.Name), Is.EqualTo(new[] { "Floor" }));
        game.Step(seconds: 1f);
        Assert.That(ghost.Transform.Position.Y, Is.LessThan(-1f));
    }

    /// <summary>
    /// The circle starts at (0, 10). With radius 3.2 it touches Ball, 2 away, and Box, 2.5 away,
    /// but not Corner, whose nearest corner is 3.54 away. With radius 0.6 it meets Box after 2.5 -
    /// 0.6 = 1.9 and passes under Ball. Diamond's tip is at 7 - 0.71 = 6.29, met after 5.7, which a
    /// length of 5 doesn't reach.
    /// </summary>
    [TestCase(3.2f, 0f, ExpectedResult = "Ball 0 at 1.6, Box 0 at 2.5",
        TestName = "A circle that stands finds the nearest first, and no far corner")]
    [TestCase(0.6f, 10f, ExpectedResult = "Box 1.9 at 2.5, Diamond 5.7 at 6.3",
        TestName = "A circle on its way passes what is out of reach")]
    [TestCase(0.6f, 5f, ExpectedResult = "Box 1.9 at 2.5", TestName = "A circle goes no further than it is told")]
    public string Circles(float radius, float length)
    {
        Put<BoxCollider>("Box", new Vector2(3f, 10f));
        Put<BoxCollider>("Corner", new Vector2(3f, 13f));
        Put<CircleCollider>("Ball", new Vector2(2f, 11.5f));
        Put<BoxCollider>("Diamond", new Vector2(7f, 10f)).Transform.Angle = 45f;
        game.Step(seconds: 0.1f);

        var hits = new List<RayHit>();
        Physics.CastCircle(new Vector2(0f, 10f), radius, Vector2.UnitX, length, Layers.Mask("Default"), hits);
        // The invariant culture keeps the decimal point on machines that write a comma.
        return string.Join(
            ", ", hits.Select(hit => FormattableString.Invariant($"{hit.Part.Name} {hit.Distance:0.#} at {hit.Point.X:0.#}")));
    }

    [Test]
    public void Casts_make_no_garbage()
    {
        for (var i = 0; i < 30; i++) Put<BoxCollider>("Box", new Vector2(i, 1f));
        var hits = new List<RayHit>();
        // A first round lets the list grow to the size it needs, so that only what each later cast
        // allocates is measured.
        Cast();

        var before = GC.GetAllocatedBytesForCurrentThread();
        Cast();
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);

        void Cast()
        {
            Physics.CastRay(Vector2.UnitY, Vector2.UnitX, float.PositiveInfinity, ~0, hits);
            Physics.CastCircle(Vector2.UnitY, 1f, Vector2.UnitX, 50f, ~0, hits);
        }
    }

    [Test]
    public void Walking_makes_no_garbage()
    {
        // All walkers start at the same place, so they must ignore each other or they would be
        // pushed apart. Without friction they keep their different speeds, from 0 to 3.8, and stay
        // in motion while measured.
        Physics.Ignore("Crowd", "Crowd");
        for (var i = 0; i < 20; i++)
        {
            var walker = Drop("Walker", 0.5f);
            walker.SceneObject.Layer = Layers.Number("Crowd");
            walker.GetComponent<BoxCollider>()!.friction = 0f;
            walker.Velocity = new Vector2(i / 5f, 0f);
        }
        game.Step(seconds: 1f);

        var before = GC.GetAllocatedBytesForCurrentThread();
        // Steps the World directly, so that nothing the game object does around it is counted.
        for (var step = 0; step < 50; step++) World.Step(Time.FixedDelta);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }

    [Test]
    public void Nothing_flies_through_a_thin_wall([Values(4.9f, 12f, 60f)] float speed)
    {
        // The wall's near side is at 3, and even the slowest shell would be at 4.9 after a second
        // without it. The fastest moves 1.2 in a fixed step, six times the wall's thickness, so
        // checking only the places where steps end would miss it.
        Put<BoxCollider>("Wall", new Vector2(3.1f, 5f)).size = new Vector2(0.2f, 4f);
        var shell = Float();
        shell.GetComponent<BoxCollider>()!.size = new Vector2(0.06f);
        shell.Velocity = new Vector2(speed, 0f);
        game.Step(seconds: 1f);

        Assert.That(shell.Transform.Position.X, Is.LessThan(3f));
    }

    private static TestCaseData Meddle(string name, float speed, Action<Body>? inFrame = null, Action<Body>? inStep = null) =>
        new(speed, inFrame, inStep) { TestName = name };

    private static Body Float(Action<Body>? inFrame = null, Action<Body>? inStep = null)
    {
        var body = Drop("Box", 5f);
        body.gravityScale = 0f;
        var hand = body.SceneObject.AddComponent<Hand>();
        (hand.inFrame, hand.inStep) = (inFrame, inStep);
        return body;
    }

    /// <summary>The changes of a value from frame to frame, once the object is moving.</summary>
    private List<float> ChangesInFrames(Func<float> measure)
    {
        // Lets the motion get going first, then measures 12 frames, which is twice the pattern of
        // six frames to five fixed steps.
        game.Step(seconds: 0.2f);
        var changes = new List<float>();
        for (var frame = 0; frame < 12; frame++)
        {
            var before = measure();
            game.Step();
            changes.Add(measure() - before);
        }
        return changes;
    }

    /// <summary>
    /// The place is set before the component is added, so a body or collider starts out there and
    /// is not moved there afterwards.
    /// </summary>
    private static T Put<T>(string name, Vector2 place) where T : Component, new() =>
        new SceneObject(name) { Transform = { Position = place } }.AddComponent<T>();

    /// <summary>
    /// Puts the box at X = 0, where several dropped boxes would overlap. The collider comes after
    /// the body and so joins it.
    /// </summary>
    private static Body Drop(string name, float height)
    {
        var body = Put<Body>(name, new Vector2(0f, height));
        body.SceneObject.AddComponent<BoxCollider>();
        return body;
    }

    private sealed class ContactDiary : Component, ICollisionEnter, ITriggerEnter, ITriggerStay, ITriggerExit
    {
        public List<string> Lines { get; } = [];

        public void OnCollisionEnter(Collider other) => Lines.Add("hit " + other.SceneObject.Name);

        public void OnTriggerEnter(Collider other) => Lines.Add("enter " + other.SceneObject.Name);

        public void OnTriggerStay(Collider other) => Lines.Add("stay " + other.SceneObject.Name);

        public void OnTriggerExit(Collider other) => Lines.Add("exit " + other.SceneObject.Name);
    }

    /// <summary>
    /// Calls the given actions with the body on its own object, which must have one. Float fills
    /// them in after adding the Hand; an action left null does nothing.
    /// </summary>
    private sealed class Hand : Component
    {
        public Action<Body>? inFrame;
        public Action<Body>? inStep;

        protected override void OnFixedStep() => inStep?.Invoke(GetComponent<Body>()!);

        protected override void OnFrame() => inFrame?.Invoke(GetComponent<Body>()!);
    }

    private sealed class GoneOnHit : Component, ICollisionEnter
    {
        public void OnCollisionEnter(Collider other) => SceneObject.SetActive(false);
    }
}
