/*
 * Tests how objects are built from XML templates: values of fields, references between objects,
 * templates used inside others, and the messages for faults. Each test lays out its own files with
 * a ContentFixture, loads a template or scene from them, and compares the copies with what the XML
 * says. Cupboard and Drawer exist only to offer a field of each kind to fill. The world is reset
 * and a new HeardLog is opened before each test, so the errors a test reads are its own.
 */
namespace KeepTheLamp.Engine.Tests.Content;

public enum Mood { Calm, Angry }

/// <summary>
/// A record is written as an element inside its list, as in the drawers of a Cupboard, and its
/// references are looked up from the object that holds the component.
/// </summary>
[Record]
public sealed class Drawer
{
    public string label = "";
    public SceneObject inside;
}

public sealed class Cupboard : Component
{
    /// <summary>
    /// The templates that leave this out must keep the 3, which shows that only named fields are
    /// overwritten.
    /// </summary>
    public int shelves = 3;
    public float width;
    public Mood mood;
    public Vector2 handle;
    public Color paint;
    public Transform lid;
    public SceneObject[] feet;
    public List<Drawer> drawers = [];
    public ObjectTemplate mouse;
    public Binding onOpen;

    public string Heard = "";

    public void Knock(int times) => Heard += $"knock {times}";
}

public sealed class TemplateTests
{
    private HeardLog log;

    /// <summary>
    /// An element such as Cupboard is found by its type name, so the types of this assembly must be
    /// known before any template is loaded. Once is enough for all tests here.
    /// </summary>
    [OneTimeSetUp]
    public void KnowTheCupboard() => ComponentTypes.Add(typeof(Cupboard).Assembly);

    [SetUp]
    public void Begin()
    {
        World.Reset();
        log = new HeardLog();
    }

    [TearDown]
    public void End() => log.Dispose();

    [TestCase("margins='10,20,30,40' pivot='0,1'")]
    [TestCase("pivot='0,1' anchor='Stretch' position='10,-40' size='-40,-60'")]
    public void The_order_of_attributes_does_not_move_an_object(string place)
    {
        using var content = new ContentFixture(("Prefab/Box.xml", $"<Object name='Box' {place}/>"));

        // Both cases describe one rectangle. In the second, the lower left is the position minus
        // size times pivot: (10, -40 + 60) = (10, 20). The upper right adds the rest of the size:
        // (10 - 40, -40) = (-30, -40). The pivot matters there, so it must count wherever it
        // stands among the attributes.
        var box = (RectTransform)Resources.Load<ObjectTemplate>("Prefab/Box")!.Copy().Transform;

        Assert.That((box.OffsetMin, box.OffsetMax), Is.EqualTo((new Vector2(10, 20), new Vector2(-30, -40))));
    }

    [Test]
    public void A_template_sets_fields_of_every_kind_and_copies_own_what_they_change()
    {
        using var content = new ContentFixture(
            ("Prefab/Mouse.xml", "<Object name=\"Mouse\"/>"),
            ("Prefab/Cupboard.xml", """
                <Object name="Cupboard" tag="Furniture" position="3,4">
                  <Cupboard width="1.5" mood="Angry" handle="0.5,1" paint="#ff000080" lid="Lid" feet="Foot1;Foot2"
                            mouse="prefab/MOUSE" onOpen="Cupboard.Knock(2)">
                    <drawers><Drawer label="spoons" inside="Lid/Spoon"/><Drawer label="forks"/></drawers>
                  </Cupboard>
                  <Object name="Lid" angle="90"><Object name="Spoon"/></Object>
                  <Object name="Foot1"/><Object name="Foot2"/>
                </Object>
                """));

        var template = Resources.Load<ObjectTemplate>("Prefab/Cupboard")!;
        var first = template.Copy<Cupboard>();
        // Changed before the second copy is made, so a list shared with the template would show up
        // there as "mice".
        first.drawers[0].label = "mice";
        var cupboard = template.Copy<Cupboard>();
        cupboard.onOpen.Call();

        Assert.That(log.Errors, Is.Empty);
        Assert.Multiple(() =>
        {
            Assert.That((cupboard.shelves, cupboard.width, cupboard.mood, cupboard.handle),
                Is.EqualTo((3, 1.5f, Mood.Angry, new Vector2(0.5f, 1))));
            Assert.That(cupboard.paint, Is.EqualTo(new Color(1, 0, 0, 128 / 255f)));
            Assert.That(cupboard.lid, Is.SameAs(cupboard.SceneObject.Find("Lid")!.Transform));
            // Lid is the first child, so the two feet are all that is left after it, in the order
            // in which the attribute names them.
            Assert.That(cupboard.feet, Is.EqualTo(cupboard.SceneObject.Children.Skip(1)));
            Assert.That(cupboard.drawers[0].label, Is.EqualTo("spoons"), "the first copy's list is its own");
            Assert.That(cupboard.drawers[0].inside, Is.SameAs(cupboard.SceneObject.Find("Lid/Spoon")));
            // The template is found in any letter case, but takes its name from the path as it was
            // asked for. The call reaches only the copy whose binding was called, so the first has
            // heard nothing.
            Assert.That((cupboard.mouse.Name, cupboard.Heard, first.Heard), Is.EqualTo(("MOUSE", "knock 2", "")));
        });
    }

    [Test]
    public void A_used_template_takes_new_values_and_new_parts()
    {
        using var content = new ContentFixture(
            ("Prefab/Cupboard.xml",
                "<Object name=\"Cupboard\"><Cupboard width=\"1\"/><Object name=\"Lid\"><Cupboard shelves=\"1\"/></Object></Object>"),
            ("Prefab/Kitchen.xml", """
                <Object name="Kitchen">
                  <Use template="Prefab/Cupboard" name="Left" width="2" Lid.shelves="5"/>
                  <Use template="Prefab/Cupboard" name="Right">
                    <Cupboard shelves="7"/>
                    <Object name="Lid"><Object name="Cat"/></Object>
                    <Object name="Dog"/>
                  </Use>
                </Object>
                """));

        var kitchen = Resources.Load<ObjectTemplate>("Prefab/Kitchen")!.Copy();
        var (left, right) = (kitchen.Find("Left")!, kitchen.Find("Right")!);

        Assert.That(log.Errors, Is.Empty);
        // A plain attribute of Use goes to a field of the template's top object, and one with a
        // path, such as Lid.shelves, to the object below it.
        Assert.That((Of(left).width, Of(left.Find("Lid")!).shelves), Is.EqualTo((2f, 5)));
        // The elements inside Use are merged with those of the template: the Cupboard takes 7
        // shelves but keeps its width of 1, and the Lid keeps its 1 shelf while it gains a Cat.
        Assert.That((Of(right).width, Of(right).shelves, Of(right.Find("Lid")!).shelves), Is.EqualTo((1f, 7, 1)));
        Assert.That(right.Find("Lid/Cat") != null && right.Find("Dog") != null);

        static Cupboard Of(SceneObject place) => place.GetComponent<Cupboard>()!;
    }

    [TestCase("<Cupbord/>", "there is no component Cupbord (did you mean \"Cupboard\"?)")]
    [TestCase("<Cupboard shelfs=\"2\"/>", "Cupboard has no field shelfs (did you mean \"shelves\"?)")]
    [TestCase("<Cupboard shelves=\"many\"/>", "Cupboard.shelves: \"many\" is no Int32")]
    [TestCase("<Cupboard mood=\"Angri\"/>", "Cupboard.mood: \"Angri\" is no Mood (did you mean \"Angry\"?)")]
    [TestCase("<Cupboard lid=\"Lit\"/>", "lid: there is no object \"Lit\" here (did you mean \"Lid\"?)")]
    [TestCase("<Cupboard mouse=\"Prefab/Mose\"/>",
        "Cupboard.mouse: there is no ObjectTemplate \"Prefab/Mose\" (did you mean \"Prefab/Mouse\"?)")]
    [TestCase("<Cupboard onOpen=\"Cupboard.Knok(1)\"/>",
        "onOpen: Cupboard has no public method Knok that takes one value (did you mean \"Knock\"?)")]
    [TestCase("<Cupboard><lid><Lid/></lid></Cupboard>", "Cupboard.lid should be an attribute")]
    public void A_fault_is_named_with_its_place_and_the_rest_loads(string component, string message)
    {
        using var content = new ContentFixture(
            ("Prefab/Mouse.xml", "<Object name=\"Mouse\"/>"),
            ("Scenes/Room.xml",
                $"<Scene>\n  <Object name=\"Box\">\n    {component}\n    <Object name=\"Lid\"/>\n  </Object>\n  <Object name=\"Chair\"/>\n</Scene>"));

        Scenes.Load("Room");
        World.Step(0.02f);
        World.Step(0.02f);

        // The list must match as a whole, so a second message caused by the same fault would fail
        // the test.
        Assert.That(log.Errors, Is.EqualTo(new[] { $"Scenes/Room.xml, line 3, Box: {message}" }));
        Assert.That(SceneObject.FindActive("Box/Lid") != null && SceneObject.FindActive("Chair") != null);
    }

    [TestCase("Prefab/Mouse", true, TestName = "A path")]
    [TestCase("PREFAB/mouse", true, TestName = "Other letter case")]
    [TestCase("../secret", false, TestName = "Out of the folder")]
    [TestCase("Prefab/../../secret", false, TestName = "Out by a detour")]
    [TestCase("/etc/hostname", false, TestName = "An absolute path")]
    public void Only_files_of_the_folder_can_be_loaded(string path, bool isThere)
    {
        // The second file really lies outside the folder, where both detours lead. A null for them
        // therefore comes from the path and not from a missing file.
        using var content = new ContentFixture(("Prefab/Mouse.xml", "<Object name=\"Mouse\"/>"), ("../secret.xml", "<Object/>"));
        Assert.That(Resources.Load<ObjectTemplate>(path) != null, Is.EqualTo(isThere));
    }
}
