/*
 * Checks when components get their callbacks while objects are copied, destroyed, switched or
 * replaced by a new scene. Diary writes its callbacks into one static list, which the tests
 * compare line by line; Imp, Ghostly and Bully disturb the engine from within callbacks. Begin
 * resets the world and empties the list, and World.Step moves time on by a frame, which is when
 * starts and the end of destroyed objects take effect.
 */
namespace KeepTheLamp.Engine.Tests.Objects;

/// <summary>A component that notes each of its callbacks.</summary>
public sealed class Diary : Component
{
    /// <summary>
    /// Shared by all diaries, so that the order between objects shows and the lines outlive them.
    /// </summary>
    public static readonly List<string> Lines = [];

    /// <summary>
    /// Filled from the attribute in House, where it names another object of the same tree.
    /// </summary>
    public SceneObject friend;

    protected override void OnCreate() => Note("created");

    protected override void OnActive() => Note("active");

    protected override void OnStart() => Note("start");

    protected override void OnInactive() => Note("inactive");

    protected override void OnDestroy() => Note("destroyed");

    private void Note(string what) => Lines.Add($"{SceneObject.Name} {what}");
}

/// <summary>A component that creates, moves or destroys other objects in its callbacks, to test that the engine stays in order.</summary>
public sealed class Imp : Component
{
    /// <summary>How many more times it may do so, so that a test ends.</summary>
    public static int Pranks { get; set; }

    public int Frames { get; set; }

    protected override void OnCreate() => Meddle();

    protected override void OnActive() => Meddle();

    protected override void OnStart() => Meddle();

    protected override void OnFrame()
    {
        Frames++;
        Meddle();
    }

    protected override void OnInactive() => Meddle();

    protected override void OnDestroy() => Meddle();

    /// <summary>
    /// Plays one of eight pranks on a random imp, about one time in three, as long as Pranks lasts.
    /// It is called from all callbacks, so a prank may set off others before it returns.
    /// </summary>
    private void Meddle()
    {
        // Only now and then, so that some are left for every kind of callback.
        if (Pranks == 0 || Dice.Range(0, 3) > 0) return;
        // Counted before the prank, since the callbacks that the prank sets off come back here and
        // must find the lower number.
        Pranks--;
        var all = SceneObject.FindAll<Imp>();
        // If no imp is found, it plays the prank on itself.
        var victim = all.Count > 0 ? all[Dice.Range(0, all.Count)] : this;
        Action[] pranks =
        [
            victim.SceneObject.Destroy,
            victim.Destroy,
            () => victim.SceneObject.SetActive(!victim.SceneObject.IsActiveSelf),
            () => victim.enabled = !victim.enabled,
            () => victim.SceneObject.Copy(SceneObject),
            () => victim.SceneObject.SetParent(SceneObject.IsWithin(victim.SceneObject) ? null : SceneObject),
            () => SceneObject.AddComponent<Imp>(),
            () =>
            {
                // Switches itself off and on while one of its own callbacks is still running.
                SceneObject.SetActive(false);
                SceneObject.SetActive(true);
            },
        ];
        pranks[Dice.Range(0, pranks.Length)]();
    }
}

/// <summary>
/// Creates an object at the moment its own is destroyed, when a scene may already be on its way
/// out.
/// </summary>
public sealed class Ghostly : Component
{
    protected override void OnDestroy() => new SceneObject("Ghost");
}

/// <summary>
/// Destroys another component as soon as it is created itself; victim must be set before that.
/// </summary>
public sealed class Bully : Component
{
    public Component victim;

    protected override void OnCreate() => victim.Destroy();
}

public sealed class LifeTests
{
    private const string House = """
        <Object name="House">
          <Diary/>
          <Object name="Cellar" active="false"><Diary/></Object>
          <Object name="Bed"><Diary friend="House"/></Object>
        </Object>
        """;

    [OneTimeSetUp]
    public void KnowTheDiary() => ComponentTypes.Add(typeof(Diary).Assembly);

    [SetUp]
    public void Begin()
    {
        World.Reset();
        Diary.Lines.Clear();
    }

    /// <summary>
    /// Copy creates and activates the tree before it returns, all created first and then all
    /// active, so the caller's line comes before any start. The cellar is inactive and gets nothing
    /// until it is switched on; its start is missing because no step follows.
    /// </summary>
    [Test]
    public void A_copied_tree_is_created_then_active_parents_first_and_starts_with_the_next_frame()
    {
        var house = ReadHouse().Copy();
        Diary.Lines.Add("- set up by the caller -");
        World.Step(0.02f);
        house.Find("Cellar")!.SetActive(true);

        Assert.That(Diary.Lines, Is.EqualTo(new[]
        {
            "House created", "Bed created", "House active", "Bed active", "- set up by the caller -", "House start", "Bed start",
            "Cellar created", "Cellar active",
        }));
        Assert.That(house.Find("Bed")!.GetComponent<Diary>()!.friend, Is.SameAs(house), "references point into the copy");
    }

    [Test]
    public void A_destroyed_object_leaves_at_once_is_readable_until_the_frame_ends_and_is_null_from_then_on()
    {
        var house = ReadHouse().Copy();
        World.Step(0.02f);
        var bed = house.Find("Bed")!;
        Diary.Lines.Clear();

        bed.Destroy();
        Assert.That(house.Find("Bed"), Is.Null);
        // Compared with the operators and not with Is.Null, because only they know of destroyed
        // objects; the variable still holds its reference after the frame.
        Assert.That(bed != null && bed.Name == "Bed" && bed.GetComponent<Diary>()!.friend == house, "still readable");

        World.Step(0.02f);
        Assert.That(bed == null, "equals null after the frame");
        Assert.That(Diary.Lines, Is.EqualTo(new[] { "Bed inactive", "Bed destroyed" }));
    }

    /// <summary>
    /// The old scene must be gone completely before the first object of the new one is created. The
    /// backpack is kept and stays first among the roots. No start is noted, as that takes another
    /// frame.
    /// </summary>
    [Test]
    public void A_new_scene_is_made_one_frame_later_when_the_old_one_is_gone_and_kept_objects_stay()
    {
        using var content = new ContentFixture(
            ("Scenes/Yard.xml", "<Scene><Object name=\"Gate\"><Diary/></Object><Object name=\"Dog\"><Diary/></Object></Scene>"));
        var house = ReadHouse().Copy();
        Scenes.Keep(new SceneObject("Backpack"));
        World.Step(0.02f);
        Diary.Lines.Clear();

        var load = Scenes.Load("Yard");
        World.Step(0.02f);
        Assert.That(load.IsDone && house == null, "the frame after the call");

        Assert.That(Diary.Lines, Is.EqualTo(new[]
        {
            "House inactive", "Bed inactive", "House destroyed", "Bed destroyed",
            "Gate created", "Dog created", "Gate active", "Dog active",
        }));
        Assert.That(Scenes.Roots.Select(root => root.Name), Is.EqualTo(new[] { "Backpack", "Gate", "Dog" }));
    }

    /// <summary>
    /// The candle creates a ghost while the old scene is being destroyed. The ghost belongs to that
    /// scene and must go with it.
    /// </summary>
    [Test]
    public void What_the_old_scene_leaves_behind_does_not_reach_the_new_one()
    {
        using var content = new ContentFixture(("Scenes/Yard.xml", "<Scene><Object name=\"Gate\"/></Scene>"));
        new SceneObject("Candle").AddComponent<Ghostly>();
        World.Step(0.02f);

        Scenes.Load("Yard");
        World.Step(0.02f);
        Assert.That(Scenes.Roots.Select(root => root.Name), Is.EqualTo(new[] { "Gate" }));
    }

    [Test]
    public void Whatever_callbacks_do_to_each_other_who_is_active_gets_each_frame_once_and_nobody_else_any()
    {
        using var log = new HeardLog();
        // A fixed seed plays the same pranks in each run, so a failure can be repeated.
        Dice.Seed(3);
        for (var round = 0; round < 100; round++)
        {
            World.Reset();
            for (var i = 0; i < 5; i++) new SceneObject("Imp").AddComponent<Imp>();
            // Set only after the five imps exist, so that they are created in peace.
            Imp.Pranks = 200;
            for (var i = 0; i < 5; i++) World.Step(0.02f);

            // One quiet frame lets everything that the pranks left pending come to its end before
            // frames are counted.
            Imp.Pranks = 0;
            World.Step(0.02f);
            // Inactive ones are included, to show that they get no frame.
            var everybody = Scenes.Roots.SelectMany(root => root.GetComponentsBelow<Imp>(inactiveToo: true)).ToList();
            everybody.ForEach(imp => imp.Frames = 0);
            World.Step(0.02f);
            Assert.That(
                everybody.Select(imp => imp.Frames), Is.EqualTo(everybody.Select(imp => imp.enabled && imp.SceneObject.IsActive ? 1 : 0)));
        }
        Assert.That(log.Texts, Is.Empty);
    }

    /// <summary>
    /// In the inactive yard the callbacks wait, which leaves time to set the victim. The bully was
    /// added first and is created first, so the diary is destroyed before its own turn and may not
    /// even note its end.
    /// </summary>
    [Test]
    public void A_component_that_is_taken_off_before_its_turn_never_lives()
    {
        var yard = new SceneObject("Yard");
        yard.SetActive(false);
        var bully = yard.AddComponent<Bully>();
        bully.victim = yard.AddComponent<Diary>();

        yard.SetActive(true);
        World.Step(0.02f);
        Assert.That(Diary.Lines, Is.Empty);
    }

    /// <summary>
    /// The bed already hangs on the house, so the other way round would make a circle. The call
    /// must throw and leave the tree as it was.
    /// </summary>
    [Test]
    public void Nothing_can_hang_on_what_hangs_on_it()
    {
        var house = ReadHouse().Copy();
        Assert.That(() => house.SetParent(house.Find("Bed")), Throws.InvalidOperationException);
        Assert.That(house.Find("Bed")!.Parent, Is.SameAs(house));
    }

    /// <summary>
    /// Returns only the template, which notes nothing in the diary; callbacks begin with its Copy.
    /// </summary>
    private static ObjectTemplate ReadHouse() => ObjectReader.ReadTemplate("House.xml", House);
}
