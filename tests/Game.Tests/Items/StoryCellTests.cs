/*
 * Checks the item cells, attribute columns and details card of the story mode against the game's
 * own item and weapon tables. Own puts a chosen number of chips and weapons into the bag, after
 * which a cell or list is created, given an ID and read back. Chip, Needed and Rare are looked up
 * in the tables, so the tests follow the data instead of fixed IDs. One method builds a screen
 * with the cells side by side, and the last test runs through all rows of four tables.
 */
namespace KeepTheLamp.Tests.Items;

public sealed class StoryCellTests : LoggedInTest
{
    /// <summary>
    /// The first item above level 1 from which a weapon is made; First throws if the table has
    /// none.
    /// </summary>
    private static ItemInfo Chip => ItemConfig.Instance.items.First(item => item is { make: ItemInfo.MakesWeapon, level: > 1 });

    private static int Needed => StrengthenConfig.Instance.GetRechargeAlevelInfoByLevel(Chip.level).make;

    private static WeaponInfo Rare => WeaponConfig.Instance.weapon.First(weapon => weapon.level == 5);

    /// <summary>The cells that the screens of the story mode are made of, side by side on a window.</summary>
    [ScreenState]
    public static void ItemsListUI_with_the_cells_of_the_story(LoggedInGame game)
    {
        // Comes first because GetWeaponInfoById below must find the rare weapon in the bag.
        Own(Needed, new Pb.BagEquip { Id = Rare.ID, Count = 1, Intensify = Rare.M_intensify, Star = 3 });
        var list = UIMgr.Instance.Open<ItemsListUI>();
        list.SetItemList(null);
        var tools = Tools.Instance;
        var (star, slot) = (tools.CreateStarItemView(Chip.ID, Chip.level), Copy<WeaponView>());
        star.SetItemCount("2/9");
        star.SetSelect(true);
        slot.Id = Rare.ID;
        // Half the time is taken away so that the mask has something to show. UpdateMask then
        // brings the slot up to date with the changed value.
        BagMgr.Instance.GetWeaponInfoById(Rare.ID)!.LeftUseTime /= 2;
        slot.UpdateMask();

        var gear = tools.CreateEquipView(Rare.ID, BagItemType.Weapon);
        foreach (var cell in new Component[] { tools.CreateItemView(Chip.ID), star, slot, gear })
            cell.SceneObject.SetParent(list.content.SceneObject);
        // The cells get their places in this step, before the tip is laid out beside one of them.
        game.Step(0.4f);
        tools.CreateItemTipsView().SetShowItemView(gear, UIMgr.Instance.UIRoot.Rect);
        SceneObject.FindAll<ItemTipsView>()[0].Transform.LocalPosition += new Vector2(0, -200);
    }

    /// <summary>
    /// The first number is added to Needed. With 0 there are just enough chips, with -1 there is
    /// one too few, and in the third case the chips suffice but the weapon is already in the bag.
    /// </summary>
    [TestCase(0, false, ExpectedResult = true, TestName = "Enough chips can be put together")]
    [TestCase(-1, false, ExpectedResult = false, TestName = "One too few can not")]
    [TestCase(0, true, ExpectedResult = false, TestName = "Nor those of a weapon that is owned")]
    public bool Compose(int spare, bool isOwned)
    {
        Own(Needed + spare, isOwned ? [new Pb.BagEquip { Id = Chip.relationId, Count = 1 }] : []);
        var view = Tools.Instance.CreateItemView(Chip.ID);

        Assert.That(view.num.text, Does.EndWith($"/{Needed})"));
        // The tag is the answer: it is active only when the chips can be put together now.
        return view.composeTag.IsActive;
    }

    [Test]
    public void A_cell_that_is_used_again_loses_its_marks_stars_and_glow()
    {
        var plain = WeaponConfig.Instance.weapon.First(weapon => weapon is { level: 1, ID: > 1 });
        // Both weapons are owned, so the two cells can differ only by what the reused one has
        // kept.
        Own(0, new Pb.BagEquip { Id = Rare.ID, Count = 1, Intensify = Rare.M_intensify, Star = 3 },
            new Pb.BagEquip { Id = plain.ID, Count = 1 });
        var used = Tools.Instance.CreateEquipView(Rare.ID, BagItemType.Weapon);
        var fresh = Tools.Instance.CreateEquipView(plain.ID, BagItemType.Weapon);
        used.SetRedTip();
        used.SetSelect(true);
        // Makes sure that the effect was there at all; without it the comparison below would prove
        // less.
        Assert.That(used.SceneObject.Find("UITX_ICON_5"), Is.Not.Null);

        used.SetItemId(plain.ID, BagItemType.Weapon, showBagCount: false);

        // Compares the pictures in order with those of a cell that never showed anything else. An
        // extra star or mark makes the sequence longer or different.
        Assert.That(Pictures(used), Is.EqualTo(Pictures(fresh)));

        static IEnumerable<Picture?> Pictures(EquipView view) =>
            view.SceneObject.GetComponentsBelow<Image>().Select(image => image.picture);
    }

    /// <summary>
    /// The piece in the bag has 3 stars. Before the upgrade the columns show 3 and 4, and on the
    /// result screen they show 2 and 3, since the star has then been added already.
    /// </summary>
    [TestCase(AttributeList.UpGrageType.StarUp, 3, 4)]
    [TestCase(AttributeList.UpGrageType.StarUpResult, 2, 3)]
    public void The_columns_compare_two_numbers_of_stars(AttributeList.UpGrageType type, int left, int right)
    {
        Own(0, Piece(3));
        // Both are set before SetId fills the rows. With showPower off, the first row is the
        // attack, which attrText[0] below relies on.
        var list = Copy<AttributeList>();
        (list.upGrageType, list.showPower) = (type, false);
        list.SetShowUpgrade(true);

        list.SetId(Rare.ID, BagItemType.Weapon, AttributeOpenType.Bag);

        Assert.That((list.attrText[0].value.text, list.attrText[0].up.text), Is.EqualTo((Attack(left), Attack(right))));

        static Pb.BagEquip Piece(int stars) => new() { Id = Rare.ID, Count = 1, Star = stars };
        // The expected number comes from a BagWeapon with that many stars, so a change in the
        // weapon table does not break the test.
        static string Attack(int stars) => $"{new BagWeapon(Piece(stars)).attack}";
    }

    [Test]
    public void The_bar_of_the_attack_grows_with_the_weapon_and_is_full_only_for_the_best()
    {
        var list = Copy<AttributeList>();
        list.showPower = false;

        // Each weapon is measured at its highest intensify and star values. The one list is filled
        // again for every row, so the share has to be read before the next row replaces it; ToList
        // runs the whole chain once.
        var bars = WeaponConfig.Instance.weapon.Where(row => row.ATK > 0).Select(row =>
        {
            var piece = new Pb.BagEquip { Id = row.ID, Count = 1, Intensify = row.M_intensify, Star = row.M_star };
            Own(0, piece);
            list.SetId(row.ID, BagItemType.Weapon, AttributeOpenType.Bag);
            return (new BagWeapon(piece).attack, Share: list.attrText[0].fill.fillAmount);
        }).OrderBy(bar => bar.attack).ToList();

        // Equal neighbours are allowed, but a stronger weapon may not have a shorter bar.
        Assert.That(bars.Select(bar => bar.Share), Is.Ordered);
        // Several weapons may share the top attack, and Distinct makes one value of them. A weaker
        // weapon with a full bar would add a second value and fail.
        Assert.That(bars.Where(bar => bar.Share >= 1).Select(bar => bar.attack).Distinct(), Is.EqualTo(new[] { bars[^1].attack }));
    }

    [Test]
    public void The_details_of_every_item_fit_their_card()
    {
        var details = UIMgr.Instance.Open<ItemDetailUI>();
        game.Step(0.4f);
        foreach (var item in MetaItemConfig.instance.GetMetaItemList()) Check(item.ID, () => details.SetOldModId(item.ID, 1, 0));
        foreach (var row in ItemConfig.Instance.items) Check(row.name, () => Tools.Instance.ShowItemDetailTip(row.ID, BagItemType.Item));
        foreach (var row in WeaponConfig.Instance.weapon)
            Check(row.name, () => Tools.Instance.ShowItemDetailTip(row.ID, BagItemType.Weapon));
        foreach (var row in EquipConfig.Instance.equipment)
            Check(row.name, () => Tools.Instance.ShowItemDetailTip(row.ID, BagItemType.Equip));

        // Measures the one details window opened above, so show has to fill that window. Arrange
        // must come after it, or the sizes would still belong to the item before.
        void Check(string name, Action show)
        {
            show();
            Layouts.Arrange(details.SceneObject);
            var facts = details.bg.SceneObject.Find("Facts")!.Rect;
            // The position is negative when the facts hang below their anchor, so subtracting it
            // adds the gap. Facts 200 high at -50 reach down to 250, and the card must be higher
            // than 260.
            Assert.That(facts.Size.Y - facts.AnchoredPosition.Y, Is.LessThan(details.bg.Size.Y - 10), name);
        }
    }

    private static T Copy<T>() where T : Component =>
        Resources.Load<ObjectTemplate>("ServerGame/Prefabs/DialogItem/" + typeof(T).Name)!.Copy<T>();

    /// <summary>
    /// Chips may be 0, for tests that need only weapons.
    /// </summary>
    private static void Own(int chips, params Pb.BagEquip[] weapons) =>
        BagMgr.Instance.InitData(
            new Pb.BagResponse { WeaponList = { weapons }, ChipList = { new Pb.BagItem { Id = Chip.ID, Count = chips } } });
}
