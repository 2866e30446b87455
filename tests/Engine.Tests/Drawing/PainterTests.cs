/*
 * Draws straight with a Painter, without scene or camera, and checks single pixels or compares
 * whole sheets. Begin provides two small pictures, a red frame with a white middle and one that is
 * half green and half white, which the tests load by name. Places are in pixels from the lower
 * left, and what nobody draws on stays black.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

public sealed class PainterTests
{
    private static readonly Matrix3x2 here = Matrix3x2.Identity;
    private static readonly Color red = Color.Parse("#ff0000");
    private static readonly Color blue = Color.Parse("#0000ff");

    private ContentFixture content;

    [SetUp]
    public void Begin() => content = new ContentFixture(
        ("Img/Frame.svg", """
            <svg xmlns='http://www.w3.org/2000/svg' data-border='10' viewBox='0 0 30 30'>
              <path fill='#ff0000' d='M0 0H30V30H0z'/>
              <path fill='#ffffff' d='M10 10H20V20H10z'/>
            </svg>
            """),
        ("Img/Halves.svg", """
            <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 20 20'>
              <path fill='#00ff00' d='M0 0H10V20H0z'/>
              <path fill='#ffffff' d='M10 0H20V20H10z'/>
            </svg>
            """));

    [TearDown]
    public void End() => content.Dispose();

    /// <summary>
    /// The border of 10 must stay 10 wide on a sheet of 100 x 60. Were the picture simply
    /// stretched, its edges would be 33 wide at the sides and 20 high, and the points at 12 would
    /// be red.
    /// </summary>
    [Test]
    public void A_stretched_frame_keeps_the_width_of_its_edges()
    {
        using var sheet = new Sheet(100, 60);
        sheet.Painter.Draw(Picture("Frame"), new Area(Vector2.Zero, new Vector2(100, 60)), here, Color.White);

        Assert.That((sheet[50, 8], sheet[50, 12], sheet[8, 30], sheet[12, 30], sheet[91, 30]),
            Is.EqualTo(("#ff0000", "#ffffff", "#ff0000", "#ffffff", "#ff0000")));
    }

    [Test]
    public void A_tint_and_a_mirror_image_change_a_picture_and_a_clip_cuts_it()
    {
        using var sheet = new Sheet(40, 40);
        sheet.Painter.PushClip(new Area(Vector2.Zero, new Vector2(40, 20)), here);
        // The matrix takes x to 20 - x, so the area from -20 to 20 lands on 40 to 0 and the white
        // half comes to lie on the left. Red times white is red, and red times green is black. The
        // clip ends at y = 20, which leaves the point at y = 30 untouched.
        sheet.Painter.Draw(Picture("Halves"), new Area(new Vector2(-20, 0), new Vector2(40, 40)),
            Matrix3x2.CreateScale(-1, 1) * Matrix3x2.CreateTranslation(20, 0), red);
        sheet.Painter.PopClip();

        Assert.That((sheet[5, 10], sheet[35, 10], sheet[5, 30]), Is.EqualTo(("#ff0000", "#000000", "#000000")));
    }

    /// <summary>
    /// The sign fills the whole sheet. A painter that kept texts back until the end would show
    /// white at (20, 20), where blue was drawn last.
    /// </summary>
    [Test]
    public void What_is_drawn_later_covers_a_text()
    {
        using var sheet = new Sheet(60, 60);
        var area = new Area(Vector2.Zero, new Vector2(60));
        using var text = new TextLayout("█", new TextStyle { Size = 60 }, area);
        sheet.Painter.Fill(area, here, red);
        sheet.Painter.Draw(text, here, Color.White);
        sheet.Painter.Fill(new Area(Vector2.Zero, new Vector2(60, 30)), here, blue);

        Assert.That((sheet[20, 40], sheet[20, 20]), Is.EqualTo(("#ffffff", "#0000ff")));
    }

    [Test]
    public void A_window_shows_the_same_as_a_picture_off_screen()
    {
        if (GraphicsCard.Context is not { } card) throw new IgnoreException("This machine has no OpenGL.");
        using var window = new Sheet(200, 120, card);
        using var offScreen = new Sheet(200, 120);
        DrawSomethingOfEach(window.Painter);
        DrawSomethingOfEach(offScreen.Painter);

        using var one = window.Read();
        using var other = offScreen.Read();
        // The difference is a mean over the bytes of the whole sheet, so slightly different edges
        // pass, but a missing part of some size does not.
        Assert.That(Sheet.Difference(one, other), Is.LessThan(0.01f));
    }

    /// <summary>
    /// Covers a bordered picture, a turned and tinted one, an effect, and an outlined text in two
    /// scripts. Both sheets must get the same calls in the same order to be comparable.
    /// </summary>
    private static void DrawSomethingOfEach(Painter painter)
    {
        painter.Draw(Picture("Frame"), new Area(Vector2.Zero, new Vector2(200, 120)), here, Color.White);
        // The picture is turned about its own corner first and moved to (60, 30) after that; the
        // other order would swing it around the corner of the sheet.
        painter.Draw(Picture("Halves"), new Area(Vector2.Zero, new Vector2(40)),
            Matrix3x2.CreateRotation(0.5f) * Matrix3x2.CreateTranslation(60, 30), Color.Parse("#8c9bcb"));
        painter.Draw(Picture("Halves"), new Area(new Vector2(120, 30), new Vector2(30)),
            here, Color.White, new Material { Effect = Effect.Grey });
        painter.Draw(new TextLayout("Lamp 灯", new TextStyle { Outline = 2 }, new Area(new Vector2(20, 70), new Vector2(160, 30))),
            here, Color.White);
    }

    private static Picture Picture(string name) => Resources.Load<Picture>("Img/" + name)!;
}
