/*
 * Tests how an Atlas keeps drawn pictures within its budget of bytes, and in which size it hands
 * them out. Some tests draw through a Sheet and read back pixels, others ask the atlas for a Spot
 * directly and look at its size or page. The size depends on earlier frames, so the order of the
 * calls within a test matters. Where a sharper picture arrives later, a test repeats the frame
 * until it is there, for a minute at most.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

public sealed class AtlasTests
{
    /// <summary>
    /// ColorOf gives each picture its own colour in steps of 16, up to 240 for the last. A
    /// seventeenth would need 256, which no longer fits into two hex digits.
    /// </summary>
    private const int Pictures = 16;

    private ContentFixture content;
    private Atlas atlas;

    [SetUp]
    public void Begin()
    {
        content = new ContentFixture([.. Enumerable.Range(0, Pictures).Select(i =>
            ($"Img/{i}.svg",
                $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 100 100'><path fill='{ColorOf(i)}' d='M0 0H100V100H0z'/></svg>"))]);
        atlas = new Atlas(null, budget: 10 << 20);
    }

    [TearDown]
    public void End() => content.Dispose();

    [Test]
    public void Pictures_that_are_no_longer_shown_make_room_without_mixing_up_the_others()
    {
        using var sheet = new Sheet(100, 100, atlas);

        // Each picture takes 4 MB and is shown in two frames, together with the one before and then the one after it.
        for (var i = 1; i < 2 * Pictures; i++)
        {
            sheet.Painter.BeginFrame();
            Draw(i - 1, new Vector2(-950, 0));
            Draw(i, new Vector2(50, 0));
            Assert.That((sheet[20, 50], sheet[80, 50]), Is.EqualTo((ColorOf(i - 1), ColorOf(i))));
        }
        // The limit is the budget of 10 MB and one picture of 4 MB on top.
        Assert.That(atlas.Bytes, Is.LessThan(14 << 20));

        void Draw(int picture, Vector2 corner) =>
            sheet.Painter.Draw(Picture(picture), new Area(corner, new Vector2(1000)), Matrix3x2.Identity, Color.White);
    }

    [Test]
    public void One_budget_holds_for_all_zooms_together_and_stand_ins_get_no_more()
    {
        atlas = new Atlas(null, budget: 6 << 20);

        // Each picture takes 2.5 MB, and is needed again at the next zoom, where the old size is shown at first.
        for (var i = 1; i < Pictures; i++)
        {
            atlas.BeginFrame(isMoving: true);
            var zoom = MathF.Pow(2, i % 6);
            // Two pictures of 2.5 MB fit into the budget of 6 MB and a third does not, so older
            // ones have to go. The second Find must not clear away the page that the first has
            // just returned.
            Spot[] shown = [atlas.Find(Picture(i), new Vector2(800), zoom), atlas.Find(Picture(i - 1), new Vector2(800), zoom)];
            Assert.That(shown.Select(spot => spot.Page.IsGone), Is.All.False);
            atlas.EndFrame();
            Assert.That(atlas.Bytes, Is.LessThanOrEqualTo(6 << 20));
        }
    }

    [Test]
    public void A_frame_that_needs_more_than_the_budget_keeps_it_for_the_next()
    {
        var first = Frame();
        // Five pictures of 4 MB are twice the budget. If they were thrown out at the end of the
        // frame, all would have to be drawn again in each one, and the spots would differ.
        Assert.That(Frame(), Is.EqualTo(first));

        List<Spot> Frame()
        {
            atlas.BeginFrame(isMoving: true);
            var spots = Enumerable.Range(0, 5).Select(i => atlas.Find(Picture(i), new Vector2(1000), zoom: 1)).ToList();
            atlas.EndFrame();
            return spots;
        }
    }

    [Test]
    public void A_picture_of_the_UI_that_grows_is_drawn_anew_once_it_keeps_its_size()
    {
        // The second 130 is the first frame in which the size stays the same. Even then the old
        // picture is still shown, and the new one comes in a later frame.
        Assert.That(new float[] { 100, 110, 120, 130, 130 }.Select(size => DrawnSize(size)), Is.All.EqualTo(100));
        Assert.That(SpinWait.SpinUntil(() => DrawnSize(130) == 130, TimeSpan.FromMinutes(1)));
    }

    [Test]
    public void What_pops_in_is_never_a_stretched_speck() =>
        Assert.That(new float[] { 2, 30, 80 }.Select(size => DrawnSize(size)), Is.EqualTo(new[] { 2, 30, 80 }));

    [Test]
    public void A_large_picture_of_the_UI_is_rough_at_first_unless_the_scene_begins_with_it()
    {
        Assert.That(DrawnSize(1000), Is.EqualTo(250));
        Assert.That(SpinWait.SpinUntil(() => DrawnSize(1000) == 1000, TimeSpan.FromMinutes(1)));

        atlas.BeginFrame(isMoving: true, isFirstOfScene: true);
        // Another picture is taken here, because the first is already there in full size and would
        // prove nothing.
        Assert.That(atlas.Find(Picture(1), new Vector2(1000)).Size.X, Is.EqualTo(1000));
    }

    [Test]
    public void A_page_that_is_used_again_shows_nothing_of_its_old_pictures()
    {
        using var sheet = new Sheet(100, 100, atlas = new Atlas(null));
        foreach (var (picture, side) in new[] { (1, 100), (2, 50) })
        {
            atlas.Empty();
            sheet.Painter.BeginFrame();
            sheet.Painter.Draw(Picture(picture), new Area(Vector2.Zero, new Vector2(side)), Matrix3x2.Identity, Color.White);
            sheet.Painter.Fill(new Area(new Vector2(80), new Vector2(20)), Matrix3x2.Identity, Color.White);
            sheet.Painter.EndFrame();
        }
        // Nothing is left to spare, so the second round did take back the page that Empty had
        // freed. The pixel at 49 lies right at the picture's edge, where remains of the larger one
        // would show.
        Assert.That(atlas.Spare.Bytes, Is.Zero);
        Assert.That((sheet[25, 49], sheet[90, 90]), Is.EqualTo((ColorOf(2), "#ffffff")));
    }

    [Test]
    public void A_zoom_shows_the_stretched_picture_until_the_sharp_one_is_there()
    {
        Assert.That((DrawnSize(100, zoom: 1), DrawnSize(400, zoom: 4)), Is.EqualTo((100, 100)));
        Assert.That(SpinWait.SpinUntil(() => DrawnSize(400, zoom: 4) == 400, TimeSpan.FromMinutes(1)));
    }

    [Test]
    public void A_still_picture_is_sharp_at_once_whatever_was_drawn_before()
    {
        float[] sizes = [100, 110, 110.5f, 1500, 1400];
        // A size of 110.5 is rounded up to 111, and 1400 is drawn anew although a larger picture
        // is at hand.
        Assert.That(sizes.Select(size => DrawnSize(size, size / 100, isMoving: false)), Is.EqualTo(new[] { 100, 110, 111, 1500, 1400 }));
    }

    [Test]
    public void A_picture_may_be_larger_than_a_page()
    {
        using var sheet = new Sheet(100, 100);
        sheet.Painter.Draw(Picture(3), new Area(new Vector2(-4000), new Vector2(8000)), Matrix3x2.Identity, Color.White);
        Assert.That(sheet[50, 50], Is.EqualTo(ColorOf(3)));
    }

    /// <summary>Shows the picture in a frame, and gives the size in which it was drawn.</summary>
    private int DrawnSize(float shownSize, float? zoom = null, bool isMoving = true)
    {
        atlas.BeginFrame(isMoving);
        // Always the same picture, so each call sees what the earlier ones left in the atlas.
        // Without a zoom it counts as a picture of the UI.
        return (int)atlas.Find(Picture(0), new Vector2(shownSize), zoom).Size.X;
    }

    private static Picture Picture(int number) => Resources.Load<Picture>($"Img/{number % Pictures}")!;

    private static string ColorOf(int picture) => $"#{picture % Pictures * 16:x2}{255 - picture % Pictures * 16:x2}80";
}
