/*
 * Checks the places and sizes that layouts and size fitters give to children, including nested
 * ones whose size depends on a text. The first test reads what a newly built scene shows; the
 * others change a text or size and call Layouts.Arrange, which must settle everything in that one
 * call, without a frame in between.
 */
namespace KeepTheLamp.Engine.Tests.Ui;

public sealed class LayoutTests
{
    /// <summary>
    /// Middles are counted from the lower left corner of a box of 300. In the first row A lies at 5
    /// + 15 = 20 and B at 20 + 30 + 10 = 60, so the hidden child between them takes no room. In the
    /// last, (300 - 20) / 2 = 140 is left for each, with middles at 70 and 230.
    /// </summary>
    [TestCase("<HorizontalLayout spacing=\"10\" padding=\"5\"/>", "20,280 60,280", TestName = "A row from the upper left")]
    [TestCase("<HorizontalLayout spacing=\"10\" align=\"Right\" height=\"Bottom\"/>", "245,15 285,15",
        TestName = "A row at the lower right")]
    [TestCase("<VerticalLayout spacing=\"10\" align=\"Center\" height=\"Middle\"/>", "150,170 150,130",
        TestName = "A column in the middle")]
    [TestCase("<GridLayout cellSize=\"100\" spacing=\"0\" fixedColumns=\"1\"/>", "50,250 50,150", TestName = "A grid of one column")]
    [TestCase("<HorizontalLayout fillsAlong=\"true\" fillsAcross=\"true\" spacing=\"20\"/>", "70,150 230,150",
        TestName = "A row that shares its room")]
    public void Children_get_their_places(string layout, string middles)
    {
        using var scene = new UiScene($"""
            <Object name="Box" size="300">{layout}
              <Object name="A" size="30"/><Object name="Hidden" size="30" active="false"/><Object name="B" size="30"/>
            </Object>
            """);
        var box = scene.Game.Find("Canvas/Box");
        // Adding 150 moves the origin from the middle of the box to its corner, and the centre of
        // the area makes up for a pivot that is not in the middle.
        var found = string.Join(' ', box.Children.Where(child => child.IsActive).Select(child => child.Rect).Select(rect =>
            $"{rect.LocalPosition.X + 150 + rect.LocalArea.Center.X},{rect.LocalPosition.Y + 150 + rect.LocalArea.Center.Y}"));
        Assert.That(found, Is.EqualTo(middles));
    }

    [Test]
    public void A_list_grows_with_its_texts_at_once_when_asked()
    {
        using var scene = new UiScene("""
            <Object name="List" size="300,10"><VerticalLayout fillsAcross="true" spacing="4"/><SizeFitter fitsHeight="true"/>
              <Object name="Note" size="10"><Text size="20"/><SizeFitter fitsHeight="true"/></Object>
              <Object name="Line" size="10,2"/>
            </Object>
            """);
        var (list, note) = (scene.Game.Find("Canvas/List"), scene.Game.Find<Text>("List/Note"));
        note.text = "一二三四五六七八九十";
        Layouts.Arrange(list);
        var oneLine = list.Rect.Size.Y;
        // Ten signs of size 20 take about 200 of the 300 available; twenty no longer fit and need
        // a second line.
        note.text += "一二三四五六七八九十";
        Layouts.Arrange(list);
        Assert.That(note.Rect.Size.X, Is.EqualTo(300));
        Assert.That(list.Rect.Size.Y - oneLine, Is.EqualTo(25).Within(1), "one more line");
        // The line is 2 high, so its middle must lie 1 above the lower edge, which is half the
        // height below the middle of the list.
        Assert.That(list.Find("Line")!.Rect.LocalPosition.Y, Is.EqualTo(1 - list.Rect.Size.Y / 2).Within(0.1f), "stands at the bottom");
    }

    [Test]
    public void A_label_stands_in_the_middle_of_the_box_that_it_widens_from_the_first_frame_on()
    {
        using var scene = new UiScene("""
            <Object name="Box" size="300,40"><HorizontalLayout align="Center" padding="10"/><SizeFitter fitsWidth="true"/>
              <Object name="Label" size="30"/>
            </Object>
            """);
        var (box, label) = (scene.Game.Find("Canvas/Box"), scene.Game.Find("Canvas/Box/Label").Rect);
        label.Size = new Vector2(100, 30);
        Layouts.Arrange(box);
        // The label's 100 and twice the padding of 10 make 120. The box starts 300 wide, so its
        // new width must already count when the label is placed.
        Assert.That((box.Rect.Size.X, label.LocalPosition.X + label.LocalArea.Center.X), Is.EqualTo((120f, 0f)));
    }
}
