namespace KeepTheLamp.Engine.Tests.Objects;

/// <summary>Writes down what happens to it.</summary>
public sealed class Diary : Component
{
    public static readonly List<string> Lines = [];

    public SceneObject friend;

    protected override void OnCreate() => Note("created");

    protected override void OnActive() => Note("active");

    protected override void OnStart() => Note("start");

    protected override void OnInactive() => Note("inactive");

    protected override void OnDestroy() => Note("destroyed");

    private void Note(string what) => Lines.Add($"{SceneObject.Name} {what}");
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
        Assert.That(bed != null && bed.Name == "Bed" && bed.GetComponent<Diary>()!.friend == house, "still readable");

        World.Step(0.02f);
        Assert.That(bed == null, "equals null after the frame");
        Assert.That(Diary.Lines, Is.EqualTo(new[] { "Bed inactive", "Bed destroyed" }));
    }

    [Test]
    public void A_new_scene_is_made_one_frame_later_when_the_old_one_is_gone_and_kept_objects_stay()
    {
        using var content = new ContentFixture(("Scenes/Yard.xml", "<Scene><Object name=\"Gate\"><Diary/></Object><Object name=\"Dog\"><Diary/></Object></Scene>"));
        var house = ReadHouse().Copy();
        Scenes.Keep(new SceneObject("Backpack"));
        World.Step(0.02f);
        Diary.Lines.Clear();

        var load = Scenes.Load("Yard");
        World.Step(0.02f);
        Assert.That(load.IsDone && house == null, "the frame after the call");

        Assert.That(Diary.Lines, Is.EqualTo(new[]
        {
            "House inactive", "Bed inactive", "House destroyed", "Bed destroyed", "Gate created", "Dog created", "Gate active", "Dog active",
        }));
        Assert.That(Scenes.Roots.Select(root => root.Name), Is.EqualTo(new[] { "Backpack", "Gate", "Dog" }));
    }

    private static ObjectTemplate ReadHouse() => ObjectReader.ReadTemplate("House.xml", House);
}
