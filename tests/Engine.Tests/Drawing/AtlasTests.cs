namespace KeepTheLamp.Engine.Tests.Drawing;

public sealed class AtlasTests
{
    private const int Pictures = 16;

    [Test]
    public void A_full_page_is_used_again_without_mixing_up_its_pictures()
    {
        using var content = new ContentFixture([.. Enumerable.Range(0, Pictures).Select(i =>
            ($"Img/{i}.svg", $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 10 10'><path fill='{ColorOf(i)}' d='M0 0H10V10H0z'/></svg>"))]);
        using var sheet = new Sheet(100, 100, new Atlas(null, mostPages: 1));

        // Four of them fill the page. Each is seen in two frames, beside the one before and the one after it.
        for (var i = 1; i < Pictures; i++)
        {
            sheet.Painter.BeginFrame();
            Draw(i - 1, new Vector2(-950, 0));
            Draw(i, new Vector2(50, 0));
            Assert.That((sheet[20, 50], sheet[80, 50]), Is.EqualTo((ColorOf(i - 1), ColorOf(i))));
        }

        void Draw(int picture, Vector2 corner) =>
            sheet.Painter.Draw(Resources.Load<Picture>($"Img/{picture}")!, new Area(corner, new Vector2(1000)), Matrix3x2.Identity, Color.White);
    }

    [Test]
    public void A_picture_that_grows_is_drawn_anew_once_it_keeps_its_size()
    {
        using var content = new ContentFixture(("Img/Dot.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 10 10'/>"));
        var dot = Resources.Load<Picture>("Img/Dot")!;
        var atlas = new Atlas(null);
        var sizes = new List<float>();
        foreach (var size in (float[])[100, 110, 120, 130, 130, 130])
        {
            atlas.BeginFrame();
            sizes.Add(atlas.Find(dot, new Vector2(size)).Size.X);
        }
        Assert.That(sizes, Is.EqualTo(new[] { 100, 100, 100, 100, 130, 130 }));
    }

    [Test]
    public void A_picture_may_be_larger_than_a_page()
    {
        using var content = new ContentFixture(("Img/Sky.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 10 10'><path fill='#0000ff' d='M0 0H10V10H0z'/></svg>"));
        using var sheet = new Sheet(100, 100);
        sheet.Painter.Draw(Resources.Load<Picture>("Img/Sky")!, new Area(new Vector2(-4000), new Vector2(8000)), Matrix3x2.Identity, Color.White);
        Assert.That(sheet[50, 50], Is.EqualTo("#0000ff"));
    }

    private static string ColorOf(int picture) => $"#{picture * 16:x2}{255 - picture * 16:x2}80";
}
