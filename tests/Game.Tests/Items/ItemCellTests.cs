using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Items;

public sealed class ItemCellTests : PlayedTest
{
    private SceneObject grid;

    [SetUp]
    public void Begin()
    {
        TestTables.SpeakEnglish();
        grid = new SceneObject("Grid", UIRoot.Layer("DialogRoot/NormalUI"), isUi: true);
        grid.Rect.Size = new Vector2(480);
    }

    [TestCase(0.1f, true, ExpectedResult = "tap", TestName = "A short press is a tap")]
    [TestCase(0.5f, true, ExpectedResult = "tap", TestName = "So is a slow one")]
    [TestCase(1.3f, true, ExpectedResult = "long", TestName = "A long one is told while the finger is down, and once")]
    [TestCase(0.1f, false, ExpectedResult = "", TestName = "An empty cell has nothing to tap")]
    [TestCase(1.3f, false, ExpectedResult = "", TestName = "An empty cell has nothing to hold")]
    public string Press(float seconds, bool hasItem)
    {
        var cell = NewCell<PressedCell>();
        cell.Fill(hasItem ? Item(Goods.Planks, 1) : null, 1);
        game.Step();

        game.Press(cell.SceneObject);
        game.Step(seconds);
        game.Release(TestGame.PlaceOf(cell.SceneObject));
        return cell.heard;
    }

    [TestCase(1f, ExpectedResult = 0f)]
    [TestCase(0f, ExpectedResult = 1f)]
    [TestCase(0.25f, ExpectedResult = 0.75f)]
    public float A_weapon_shows_how_much_of_it_is_gone(float left)
    {
        var weapon = Item(Goods.Broom, 1);
        weapon.durability = (int)(weapon.durability * left);
        var cell = NewCell<ItemCellRenderBasic>();
        cell.Fill(weapon, 1);

        Assert.That(cell.durableBar.IsActive);
        return cell.durableCover.fillAmount;
    }

    [Test]
    public void A_large_pile_takes_several_cells_and_what_is_worn_comes_first()
    {
        var stack = MetaItemConfig.instance.GetMetaItemByID(Goods.Planks)!.stack;
        var (worn, rebuilt) = (Item(Goods.Broom, 1), Item(Goods.Broom, 1));
        worn.isWear = true;
        rebuilt.reformLv = 2;
        var list = Show(columns: 0, Item(Goods.Planks, stack * 2 + 1), Item(Goods.Broom, 1), rebuilt, worn);

        Assert.That(list.Cells.Select(cell => cell.vo).Where(vo => vo!.metaID == Goods.Broom).Take(2), Is.EqualTo(new[] { worn, rebuilt }));
        Assert.That(list.Cells[0].vo, Is.SameAs(worn));
        Assert.That(list.Cells.Where(cell => cell.vo!.metaID == Goods.Planks).Select(cell => cell.num),
            Is.EqualTo(new[] { stack, stack, 1 }));
        Assert.That(grid.Children.Select(child => child.GetComponent<ItemCellRenderBasic>()),
            Is.EqualTo(list.Cells), "and they stand in this order");
    }

    [TestCase(0, ExpectedResult = 50, TestName = "An empty bag has ten rows")]
    [TestCase(12, ExpectedResult = 50, TestName = "A few things stand in them")]
    [TestCase(50, ExpectedResult = 55, TestName = "A full last row has an empty one below it")]
    public int Grid(int items) => Show(columns: 5, [.. Enumerable.Range(0, items).Select(_ => Item(Goods.Planks, 1))]).Cells.Count;

    [TestCase(3, 5, ExpectedResult = "<color=red>3</color>/5")]
    [TestCase(5, 5, ExpectedResult = "5/5")]
    public string Cost(int have, int need)
    {
        var icon = NewCell<ItemCellRenderBasic>().icon;
        icon.DisplayAsItemCostIcon(Goods.Planks, have, need);
        return icon.label.text;
    }

    [Test]
    public void An_icon_that_is_used_again_forgets_the_frame_of_the_weapon_before()
    {
        var icon = NewCell<ItemCellRenderBasic>().icon;
        var plain = icon.bg.picture;
        icon.DisplayAsWeaponIcon(Goods.Axe, 1);
        Assert.That(icon.bg.picture, Is.Not.SameAs(plain));

        icon.DisplayAsInventoryIcon(Goods.Planks, 1, 0);
        Assert.That(icon.bg.picture, Is.SameAs(plain));
        icon.DisplayAsEquipmentIcon(null, 0);
        Assert.That(icon.symbolPlus!.IsActive && !icon.icon.SceneObject.IsActive);
    }

    private static ItemVo Item(string id, int count)
    {
        var item = ItemVo.GetNewOne(id, 0);
        item.num = count;
        return item;
    }

    private static T NewCell<T>() where T : ItemCellRenderBasic, new()
    {
        var cell = Resources.Load<ObjectTemplate>("Prefab/GUI/Parts/ItemCell")!.Copy(UIRoot.Layer("DialogRoot/NormalUI"));
        var render = cell.AddComponent<T>();
        render.icon = cell.GetComponent<ItemIcon>()!;
        render.wearIcon = cell.Find("Worn");
        render.durableBar = cell.Find("Wear")!;
        render.durableCover = cell.Find("Wear/Cover")!.GetComponent<Image>()!;
        return render;
    }

    private List Show(int columns, params ItemVo[] items)
    {
        if (columns > 0) grid.AddComponent<GridLayout>().fixedColumns = columns;
        var list = new List
        {
            items = items,
            listRootGo = grid,
            CellRenderPrefab = new ObjectTemplate(NewCell<ItemCellRenderBasic>().SceneObject) { Name = "Cell" },
        };
        list.Refresh();
        return list;
    }

    private sealed class PressedCell : PressItemCellRenderBase
    {
        public string heard = "";

        protected override void OnClickFun() => heard += "tap";

        protected override void OnLongPressFunc() => heard += "long";
    }

    private sealed class List : ItemListCpBasic
    {
        public ItemVo[] items = [];

        protected override IReadOnlyList<ItemVo> GetSourceItemVoList() => items;
    }
}
