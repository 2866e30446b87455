/*
 * Builds small scenes of coloured squares and checks single pixels of what the cameras draw. Begin
 * gives a fresh world with one camera at its default settings; Square adds a sprite, and Middle
 * draws all cameras and returns the centre pixel. Further pixels can be read from the sheet
 * afterwards, as they belong to the same drawing. A place in units becomes a pixel by 50 + 10 *
 * units, as long as the camera keeps its size and place.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

/// <summary>A scene of plain squares, seen on a screen of 100 x 100 pixels that shows 10 x 10 units.</summary>
public sealed class SceneTests
{
    private static readonly Color red = Color.Parse("#ff0000");
    private static readonly Color green = Color.Parse("#00ff00");

    private ContentFixture content;
    private TestGame game;
    private Sheet sheet;
    private Camera camera;

    [SetUp]
    public void Begin()
    {
        // A picture of 400 pixels is 4 units wide, so a square at the origin covers the pixels
        // from 30 to 70.
        content = new ContentFixture(
            ("Img/Square.svg",
                "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 400 400'><path fill='#ffffff' d='M0 0H400V400H0z'/></svg>"));
        game = new TestGame(100, 100);
        sheet = new Sheet(100, 100);
        camera = new SceneObject("Camera").AddComponent<Camera>();
    }

    [TearDown]
    public void End()
    {
        sheet.Dispose();
        game.Dispose();
        content.Dispose();
    }

    /// <summary>
    /// The green square has the higher order, 10 against 1, but its group has the lower one. Only
    /// the orders of the groups may count between squares of different groups.
    /// </summary>
    [Test]
    public void A_group_is_never_mixed_with_its_neighbours()
    {
        var (near, far) = (new SceneObject("Near"), new SceneObject("Far"));
        near.AddComponent<SortingGroup>().order = 2;
        far.AddComponent<SortingGroup>().order = 1;
        Square(red, near, order: 1);
        Square(green, far, order: 10);

        Assert.That(Middle(), Is.EqualTo("#ff0000"));
    }

    /// <summary>
    /// In the first case the order of 5 would bring the green square to the front if the layer did
    /// not count first. A greater depth is further away.
    /// </summary>
    [TestCase(SortingLayer.Wall, 5, 0, TestName = "The layer counts before the order")]
    [TestCase(SortingLayer.Game, -1, 0, TestName = "The order counts within a layer")]
    [TestCase(SortingLayer.Game, 0, 1, TestName = "The depth decides between equal orders")]
    public void A_square_lies_behind_another(SortingLayer layer, int order, float depth)
    {
        Square(red);
        var behind = Square(green, order: order);
        behind.sortingLayer = layer;
        behind.Transform.Depth = depth;

        Assert.That(Middle(), Is.EqualTo("#ff0000"));
    }

    [Test]
    public void A_second_camera_adds_its_layers_to_the_picture()
    {
        camera.layers = ["Default"];
        Square(red);
        var label = Square(green);
        label.SceneObject.Layer = Layers.Number("ActorUI");
        label.Transform.Position = new Vector2(4, 0);
        // Drawn draws the frame before either pixel is read, and the second pixel comes from that
        // same frame. The label reaches from pixel 60 to 100, so (80, 50) shows the background
        // only as long as no camera draws its layer.
        Assert.That((Drawn()[50, 50], sheet[80, 50]), Is.EqualTo(("#ff0000", "#12151d")));

        // It must not clear, or the red square of the first camera would be lost, and its depth
        // must place it after that camera.
        var second = new SceneObject("Second").AddComponent<Camera>();
        (second.depth, second.clears, second.layers) = (21, false, ["ActorUI"]);
        Assert.That((Drawn()[50, 50], sheet[80, 50]), Is.EqualTo(("#ff0000", "#00ff00")));

        Sheet Drawn()
        {
            Screen.Draw(sheet.Canvas, new Vector2(100));
            return sheet;
        }
    }

    [Test]
    public void A_camera_draws_into_a_picture_that_another_shows()
    {
        Square(red);
        var mirror = new LivePicture(new Vector2(200));
        var second = new SceneObject("Second").AddComponent<Camera>();
        second.target = mirror;
        var frame = new SceneObject("Mirror").AddComponent<Sprite>();
        frame.image = mirror;
        frame.Transform.Position = new Vector2(-4, 0);
        second.layers = ["Default"];
        // The mirror hangs on a layer that the second camera leaves out, so it never shows itself.
        frame.SceneObject.Layer = Layers.Number("Effect");

        // One call must fill the mirror before the first camera shows it. The mirror covers the
        // pixels 0 to 20 by 40 to 60, and the red square shrinks in it from 40 pixels to 8, from
        // 46 to 54. So (10, 50) is red and (10, 57) is background.
        Screen.Draw(sheet.Canvas, new Vector2(100));
        Assert.That((sheet[10, 50], sheet[10, 57]), Is.EqualTo(("#ff0000", "#12151d")));
    }

    [Test]
    public void Evening_colours_the_walls_and_less_so_the_people()
    {
        camera.SceneObject.AddComponent<CameraLight>().ambient = Color.Parse("#ffffcc");
        var person = new SceneObject("Person");
        person.AddComponent<SortingGroup>();
        Square(Color.White).sortingLayer = SortingLayer.Wall;
        Square(Color.White, person).Transform.Position = new Vector2(3, 0);

        // White on the wall takes the full light, cc. The person in a sorting group gets half of
        // its effect: halfway between cc (204) and ff (255) is e6 (230).
        Assert.That((Middle(), sheet[85, 50]), Is.EqualTo(("#ffffcc", "#ffffe6")));
    }

    [Test]
    public void A_point_of_the_scene_is_found_on_the_screen_and_back()
    {
        camera.Transform.Position = new Vector2(3, 1);
        // The point lies 1 unit right of the camera and 2 above it, which gives 50 + 10 and 50 +
        // 20.
        Assert.That(camera.WorldToScreen(new Vector2(4, 3)), Is.EqualTo(new Vector2(60, 70)));
        Assert.That(Vector2.Distance(camera.ScreenToWorld(new Vector2(60, 70)), new Vector2(4, 3)), Is.LessThan(0.0001f));
    }

    [Test]
    public void An_erased_tile_shows_what_lies_below_and_its_neighbours_stay()
    {
        camera.background = green;
        var map = new SceneObject("Fog").AddComponent<TileMap>();
        (map.columns, map.rows, map.cellSize, map.tiles) = (2, 2, 4, [Resources.Load<Picture>("Img/Square")!]);
        map.Transform.Position = new Vector2(-4, -4);
        // Erasing a tile twice and erasing outside the map must do no harm. If (2, 0) were turned
        // into y * columns + x unchecked, it would hit tile 2, which is (0, 1) at pixel (30, 70).
        foreach (var (x, y) in new[] { (1, 0), (1, 0), (2, 0), (-1, 1) }) map.Erase(x, y);

        Middle();
        Assert.That(new[] { sheet[30, 30], sheet[70, 30], sheet[30, 70], sheet[70, 70], sheet[95, 70] },
            Is.EqualTo(new[] { "#ffffff", "#00ff00", "#ffffff", "#ffffff", "#00ff00" }));
    }

    /// <summary>
    /// The first drawing gets loading out of the way, and the erased tile then changes the map, so
    /// the measured frame must cope with a change. 600 bytes are not even enough for one small
    /// object per tile.
    /// </summary>
    [Test]
    public void Six_hundred_tiles_go_out_together()
    {
        camera.size = 60;
        var map = new SceneObject("Fog").AddComponent<TileMap>();
        (map.columns, map.rows, map.cellSize, map.tiles) = (30, 20, 2, [Resources.Load<Picture>("Img/Square")!]);
        Middle();
        map.Erase(3, 3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Middle would not do here, because reading a pixel allocates as well.
        Screen.Draw(sheet.Canvas, new Vector2(100));
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.LessThan(600), "no garbage for each tile");
        Assert.That(Screen.DrawCalls, Is.EqualTo(1));
    }

    /// <summary>
    /// The bullet flies from (-3, -3) to (3, 3) within one step, so its trail crosses the middle of
    /// the screen.
    /// </summary>
    [TestCase(false, 0f, ExpectedResult = "#ff0000", TestName = "A trail lies where its object has just been")]
    [TestCase(false, 0.3f, ExpectedResult = "#00ff00", TestName = "A trail is soon gone")]
    [TestCase(true, 0f, ExpectedResult = "#00ff00", TestName = "A bullet that is used again leaves no trail from its last place")]
    public string Behind_a_bullet(bool isUsedAgain, float secondsLater)
    {
        camera.background = green;
        var trail = new SceneObject("Bullet").AddComponent<Trail>();
        (trail.width, trail.color, trail.endColor) = (1, red, Color.White);
        trail.Transform.Position = new Vector2(-3, -3);
        game.Step();
        // Switched off and on again before it moves, the bullet must forget its old place. In the
        // other cases both calls change nothing.
        trail.SceneObject.SetActive(!isUsedAgain);
        trail.SceneObject.SetActive(true);
        trail.Transform.Position = new Vector2(3, 3);
        game.Step(1 / 60f + secondsLater);
        return Middle();
    }

    private static Sprite Square(Color color, SceneObject? parent = null, int order = 0)
    {
        var square = new SceneObject("Square", parent).AddComponent<Sprite>();
        (square.image, square.color, square.order) = (Resources.Load<Picture>("Img/Square"), color, order);
        return square;
    }

    private string Middle()
    {
        Screen.Draw(sheet.Canvas, new Vector2(100));
        return sheet[50, 50];
    }
}
