/*
 * Drives a ListView through simulated drags, taps and presses, with a test delegate that supplies
 * its cells. ListOn builds a window of 300 by 400 from a prefab, Rows plays the delegate, and
 * Rows.Shown reads back from the cells' names which indexes are on view. A test hands over the
 * delegate and calls ReloadData before it looks at the list.
 */
namespace KeepTheLamp.Tests.Ui;

public sealed class ListViewTests : PlayedTest
{
    [TestCase("ScrollList", 1)]
    [TestCase("ScrollGrid", 3)]
    public void The_last_of_forty_cells_can_be_reached_and_tapped(string part, int columns)
    {
        var list = ListOn(part);
        list.SetViewDelegate(new Rows(40, _ => 50));
        list.ReloadData();
        game.Step();
        var first = TestGame.PlaceOf(game.Find("Row0"));
        // The window is 400 high and a cell 50, so the centre of the first one lies 200 - 25 = 175
        // above the middle of the list.
        Assert.That(first - TestGame.PlaceOf(list.SceneObject), Is.EqualTo(new Vector2(columns == 1 ? -7 : -105, 175)));
        Assert.That(TestGame.PlaceOf(game.Find($"Row{columns}")) - first, Is.EqualTo(new Vector2(0, -50)));

        for (var i = 0; i < 12; i++) game.Drag("List", new Vector2(0, 180));
        game.Step(2);

        game.Tap("Row39");
        Assert.That(TestGame.PlaceOf(game.Find("Row39")).Y, Is.EqualTo(first.Y - 350).Within(1));
        // In three columns cell 39 starts a new line and cell 38 ends the one before, so it stands
        // 2 * 90 = 180 to the right; in one column the difference is 0.
        Assert.That(TestGame.PlaceOf(game.Find("Row38")).X - first.X, Is.EqualTo((columns - 1) * 90));
    }

    [Test]
    public void Ten_thousand_rows_need_no_more_cells_than_fit_plus_one()
    {
        var list = ListOn("ScrollList");
        var rows = new Rows(10_000, _ => 50);
        list.SetViewDelegate(rows);
        list.ReloadData();
        game.Step();
        for (var offset = 0f; offset < 500_000 - 400; offset += 7_777)
        {
            list.content!.AnchoredPosition = new Vector2(0, offset);
            game.Step();
            // At offset 7777 the window spans rows 155 to 163. Row 155 is cut off at the top, so
            // 156 and 163 are the ones demanded.
            Assert.That(rows.Shown(list), Contains.Item((int)(offset / 50) + 1).And.Contains((int)((offset + 399) / 50)));
        }
        Assert.That(list.CellObjects, Is.LessThanOrEqualTo(400 / 50 + 2));
        // Equal counts show that cells which scroll out are used again and not made anew.
        Assert.That(rows.Made, Is.EqualTo(list.CellObjects));
    }

    [Test]
    public void A_pressed_cell_keeps_its_click_when_the_list_is_redrawn()
    {
        var (list, rows, clicks) = (ListOn("ScrollList"), new Rows(2, _ => 50), 0);
        list.SetViewDelegate(new Rows(5, _ => 50));
        list.ReloadData();
        game.Step();
        game.Find("Row1").AddComponent<Button>().Clicked = () => clicks++;

        // The finger goes down before the redraw and up after it, so the click arrives only if
        // index 1 keeps the object that carries the Button.
        game.Press(game.Find("Row1"));
        list.SetViewDelegate(rows);
        list.ReloadData();
        game.Step();
        game.Release(TestGame.PlaceOf(game.Find("Row1")));

        Assert.That(clicks, Is.EqualTo(1));
        Assert.That(rows.Shown(list), Is.EqualTo(new[] { 0, 1 }));
    }

    [Test]
    public void A_list_that_has_shrunk_and_is_not_yet_redrawn_asks_for_no_cell_that_is_gone()
    {
        var (list, fewer) = (ListOn("ScrollList"), new Rows(2, _ => 50));
        list.SetViewDelegate(new Rows(40, _ => 50));
        list.ReloadData();

        // Without ReloadData the list is still laid out for 40 rows while its delegate has 2, so
        // index 39 must not lead to a cell.
        list.SetViewDelegate(fewer);
        list.ScrollTo(39);

        Assert.That(fewer.Shown(list), Is.Empty);
    }

    /// <summary>
    /// Heights of 100, 50 and 100 put the borders at 100, 150 and 250. A place before the start
    /// goes to the first cell and one past the end, such as 300, to the last.
    /// </summary>
    [TestCase(-5, ExpectedResult = 0)]
    [TestCase(0, ExpectedResult = 0)]
    [TestCase(100, ExpectedResult = 0, TestName = "A border belongs to the earlier cell")]
    [TestCase(101, ExpectedResult = 1)]
    [TestCase(300, ExpectedResult = 2)]
    public int A_place_in_the_list_belongs_to_a_cell(float offset)
    {
        var list = ListOn("ScrollList");
        list.SetViewDelegate(new Rows(3, index => index == 1 ? 50 : 100));
        list.ReloadData();
        return list.GetListIndexByPos(offset);
    }

    private static ListView ListOn(string part)
    {
        var canvas = new SceneObject("Canvas", isUi: true);
        canvas.AddComponent<Canvas>();
        var scroll = Resources.Load<ObjectTemplate>("Prefab/GUI/Parts/" + part)!.Copy(canvas);
        scroll.Name = "List";
        scroll.Rect.Size = new Vector2(300, 400);
        return scroll.AddComponent<ListView>();
    }

    private sealed class Rows(int count, Func<int, float> height) : ListViewDelegate
    {
        public int Made { get; private set; }

        public int CellCount() => count;

        public Vector2 CellSizeByIndex(int index) => new(90, height(index));

        public RectTransform CellAtIndex(RectTransform? cell, int index)
        {
            if (cell == null)
            {
                Made++;
                cell = new SceneObject("Row", isUi: true).Rect;
                cell.Size = CellSizeByIndex(index);
                cell.SceneObject.AddComponent<Image>();
            }
            cell.SceneObject.Name = $"Row{index}";
            return cell;
        }

        /// <summary>
        /// Inactive children are skipped, since a cell can exist without being on view. The name
        /// "Row12" gives 12.
        /// </summary>
        public List<int> Shown(ListView list) =>
            [.. list.content!.SceneObject.Children.Where(row => row.IsActive)
                .Select(row => int.Parse(row.Name[3..], System.Globalization.CultureInfo.InvariantCulture))];
    }
}
