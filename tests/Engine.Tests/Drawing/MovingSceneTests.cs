/*
 * Draws scenes of sprites and texts through a camera and measures what a frame costs or shows.
 * Begin makes the pictures, game, sheet and camera that the tests share; Put and Write add to the
 * scene, and Frame draws it once and returns draw calls and atlas bytes as a pair to compare. The
 * rehearsal test draws on a graphics card instead and counts its programs.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

/// <summary>Tests how much work the frames of a moving scene take. The screen shows 2 x 2 units in 200 x 200 pixels.</summary>
public sealed class MovingSceneTests
{
    private const int Side = 200, Kinds = 30;

    private ContentFixture content;
    private TestGame game;
    private Sheet sheet;
    private Camera camera;

    [SetUp]
    public void Begin()
    {
        // The widths differ, from 100 for picture 0 to 187 for picture 29, so no two pictures have
        // the same shape.
        content = new ContentFixture([.. Enumerable.Range(0, Kinds).Select(i =>
            ($"Img/{i}.svg",
                $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {100 + 3 * i} 150'><path fill='#ff0000' d='M0 0H200V150H0z'/></svg>"))]);
        game = new TestGame(Side, Side);
        sheet = new Sheet(Side, Side, new Atlas(null));
        camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.size = 1;
    }

    [TearDown]
    public void End()
    {
        sheet.Dispose();
        game.Dispose();
        content.Dispose();
    }

    /// <summary>
    /// The camera reaches its new size in frame 4 and rests there until frame 8. The sizes jump
    /// about between 0.6 and 2.6: zoom 3 gives 0.6 + 2.31 % 2 = 0.91. The last zoom returns to 1,
    /// because only at the first size can the cost be compared with the first frame.
    /// </summary>
    [Test]
    public void Twenty_zooms_leave_no_trace()
    {
        for (var i = 0; i < 2 * Kinds; i++) Put(i % Kinds, new Vector2(i / 30f - 1, 0));
        var before = Frame();

        for (var zoom = 1; zoom <= 20; zoom++)
        {
            var (from, to) = (camera.size, zoom == 20 ? 1 : 0.6f + zoom * 0.77f % 2);
            for (var frame = 1; frame <= 8; frame++)
            {
                camera.size = float.Lerp(from, to, Math.Min(1, frame / 4f));
                Frame();
            }
        }
        Assert.That(before.DrawCalls, Is.EqualTo(1));
        // The cost may take some time to fall back, so this draws frame after frame until one
        // equals the first, for a minute at most.
        Assert.That(SpinWait.SpinUntil(() => Frame() == before, TimeSpan.FromMinutes(1)), () => $"{Frame()} instead of {before}");
    }

    /// <summary>
    /// Some 350 sizes are drawn, and the atlas must hold as many bytes at each as in the first
    /// frame. Only the bytes of that frame are taken over; its draw calls are replaced by 1.
    /// </summary>
    [Test]
    public void A_growing_number_is_drawn_in_one_stroke_with_the_art_and_from_few_pictures()
    {
        Put(0, Vector2.Zero);
        var number = Write("-128");
        var before = Frame();
        for (var scale = 0.5f; scale < 4; scale += 0.01f)
        {
            number.Transform.LocalScale = new Vector2(scale);
            Assert.That(Frame(), Is.EqualTo(before with { DrawCalls = 1 }));
        }
    }

    [Test]
    public void Words_look_as_they_do_in_a_still_picture()
    {
        Write("Lamp <color=#ff0000>灯</color>\n<size=64>-12</size>").size = 45;
        // Both frames go to the same sheet, so the still one must be read before the moving one is
        // drawn.
        Frame(isMoving: false);
        using var still = sheet.Read();
        Frame();
        using var moving = sheet.Read();

        Assert.That(Sheet.Difference(still, moving), Is.LessThan(0.01f));
    }

    /// <summary>
    /// The view ends at x = 1 and the pixel that is read lies at about 0.985. With 100 picture
    /// pixels to a unit the sprite is 1 x 1.5 units, so its left edge is at 1.4 - 0.5 = 0.9, turned
    /// at 1.7 - 0.75 = 0.95, and stretched at 5 - 4.5 = 0.5.
    /// </summary>
    [TestCase(1.4f, 0f, 1f, true, TestName = "A sprite shows whose pivot is out of view")]
    [TestCase(1.7f, 90f, 1f, true, TestName = "A sprite shows that is turned into view")]
    [TestCase(5f, 0f, -9f, true, TestName = "A sprite shows that is stretched into view")]
    [TestCase(5f, 0f, 1f, false, TestName = "A sprite that is far away is not even looked at")]
    public void At_the_edge(float x, float angle, float scale, bool shows)
    {
        var sprite = Put(0, new Vector2(x, 0));
        (sprite.Transform.LocalAngle, sprite.Transform.LocalScale) = (angle, new Vector2(scale, 1));
        Frame();

        Assert.That((sprite.MayShowIn(camera.View), sheet[Side - 2, Side / 2] == "#ff0000"), Is.EqualTo((shows, shows)));
    }

    [Test]
    public void After_the_rehearsal_a_card_has_nothing_to_learn_from_a_number_or_an_effect()
    {
        if (GraphicsCard.Context is null) throw new IgnoreException("This machine has no OpenGL.");
        GraphicsCard.UseFresh(card =>
        {
            using var window = new Sheet(Side, Side, card);
            Rehearsal.Run(window.Canvas);
            var programs = GraphicsCard.CountPrograms();

            Write("-128");
            foreach (var effect in Enum.GetValues<Effect>())
                Put(0, Vector2.Zero).material = new Material { Effect = effect, Amount = 0.75f };
            Screen.DrawMoving(window.Canvas, new Vector2(Side));
            // The card may put work off until it is flushed, so programs are counted only after
            // that. Positive keeps two counts of zero from passing.
            card.Flush();
            Assert.That(GraphicsCard.CountPrograms(), Is.EqualTo(programs).And.Positive);
        });
    }

    private static Sprite Put(int picture, Vector2 place)
    {
        var sprite = new SceneObject("Sprite") { Transform = { Position = place } }.AddComponent<Sprite>();
        sprite.image = Resources.Load<Picture>($"Img/{picture}");
        return sprite;
    }

    private static WorldText Write(string text)
    {
        var words = new SceneObject("Words").AddComponent<WorldText>();
        words.text = text;
        return words;
    }

    private (int DrawCalls, long AtlasBytes) Frame(bool isMoving = true)
    {
        sheet.Painter.BeginFrame(isMoving);
        camera.Draw(sheet.Painter, new Vector2(Side));
        // What is still waiting must be drawn before the calls are counted. Spare bytes are taken
        // off, so only the rest of the atlas counts.
        sheet.Painter.Flush();
        return (sheet.Painter.DrawCalls, sheet.Painter.Atlas.Bytes - sheet.Painter.Atlas.Spare.Bytes);
    }
}
