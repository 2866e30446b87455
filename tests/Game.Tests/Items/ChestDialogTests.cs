using static KeepTheLamp.Tests.Items.ItemScreens;

namespace KeepTheLamp.Tests.Items;

public sealed class ChestDialogTests : LoggedInTest
{
    private const int WoodWeight = 5;

    private static int WoodInBag => Current.Player.GetBagNoDurabilityItemNumByMetaID(Goods.Planks);

    [SetUp]
    public void EnterWithEmptyBag()
    {
        game.NewRun().EnterSafeHouse();
        foreach (var item in Current.Player.bagList.ToList()) Current.Player.SubItemVoNumInBag(item, item.num);
    }

    [TestCase(12, ExpectedResult = 2, TestName = "A tap takes as many as fit")]
    [TestCase(50, ExpectedResult = 10, TestName = "The limit may be reached exactly")]
    [TestCase(3, ExpectedResult = 0, TestName = "Where not one fits nothing moves")]
    public int Tap(int freeWeight)
    {
        Current.Vitals.maxWeight = freeWeight;
        var chest = OpenChest(game, (Goods.Planks, 10));
        var complaints = HearComplaints();

        game.Tap(FirstCell("Chest"));

        Assert.That(chest.itemVoList.Sum(item => item.num), Is.EqualTo(10 - WoodInBag));
        Assert.That(complaints, Has.Count.EqualTo(WoodInBag == 0 ? 1 : 0));
        return WoodInBag;
    }

    [TestCase(0.6f, TestName = "A slow click counts as a tap")]
    [TestCase(1.5f, TestName = "Letting go after a long press doesn't move the next thing too")]
    public void Hold(float seconds)
    {
        var chest = OpenChest(game, (Goods.Broom, 1), (Goods.NightCap, 1));
        var cell = FirstCell("Chest");

        game.Press(cell);
        game.Step(seconds);
        game.Release(TestGame.PlaceOf(cell));
        game.Step();

        Assert.That((Current.Player.bagList.Count, chest.itemVoList.Count), Is.EqualTo((1, 1)));
    }

    [Test]
    public void A_special_item_stays_where_it_was_put_when_the_server_lists_it_again()
    {
        var box = Current.Run.storageBox;
        SpecialItemInfo[] onServer = [new() { onlyID = 7, metaID = Goods.StreetLamp, count = 1 }];
        PrestigeItemMgr.Instance.OnSpecailItemDataRet(onServer);

        SwitchItemCellRender.AskToMove(SwitchItemCellRender.TYPE.BAG, InBag(Goods.StreetLamp), box, 1);
        PrestigeItemMgr.Instance.OnSpecailItemDataRet(onServer);
        Assert.That(Current.Player.bagList, Is.Empty);

        SwitchItemCellRender.AskToMove(SwitchItemCellRender.TYPE.SEARCH_CHEST, box.itemVoList.Single(item => item.onlyID == 7), box, 1);
        BagScreens.Wear(Goods.StreetLamp);
        PrestigeItemMgr.Instance.OnSpecailItemDataRet(onServer);
        Assert.That(InBag(Goods.StreetLamp).isWear);
    }

    [TestCase(Goods.NoonBell)]
    [TestCase(Goods.Cement)]
    public void What_the_server_counts_lies_in_no_chest_but_the_one_at_home(string item)
    {
        if (item == Goods.Cement) PlayerVoHanlder.GetPrestigeItem(item, 1);
        else game.Carrying(item);
        var (chest, complaints) = (new ChestVo(), HearComplaints());

        SwitchItemCellRender.AskToMove(SwitchItemCellRender.TYPE.BAG, InBag(item), chest, 1);
        Assert.That((complaints.Count, chest.itemVoList.Count), Is.EqualTo((1, 0)));
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_SAVE_ALL_BTN, chest);
        Assert.That((complaints.Count, chest.itemVoList.Count), Is.EqualTo((1, 0)));

        SwitchItemCellRender.AskToMove(SwitchItemCellRender.TYPE.BAG, InBag(item), Current.Run.storageBox, 1);
        Assert.That(Current.Run.storageBox.itemVoList.Exists(stored => stored.metaID == item));
    }

    [Test]
    public void At_the_airport_the_loot_is_left_behind_but_not_what_was_only_put_down()
    {
        game.Carrying(Goods.Planks, 4).Carrying(Goods.Broom);
        game.Enter(GlobalConfig.SCENE_AIRPORT);
        var chest = new ChestVo();
        chest.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Planks, 0), 3);

        for (var times = 0; times < 2; times++)
        {
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_SAVE_ALL_BTN, chest);
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_PICKUP_ALL_BTN, chest);
        }
        Assert.That(WoodInBag, Is.EqualTo(7));

        game.EnterSafeHouse();
        Assert.That(Current.Player.bagList.Select(item => (item.metaID, item.num)),
            Is.EquivalentTo(new[] { (Goods.Planks, 4), (Goods.Broom, 1) }));
    }

    [Test]
    public void A_long_press_asks_how_many_and_offers_no_more_than_fit()
    {
        Current.Vitals.maxWeight = 3 * WoodWeight;
        OpenChest(game, (Goods.Planks, 10));
        var cell = FirstCell("Chest");
        game.Press(cell);
        game.Step(1.5f);
        game.Release(TestGame.PlaceOf(cell));

        for (var i = 0; i < 6; i++) game.Press(Key.Right);
        game.Press(Key.Left);
        game.Press(Key.Enter);

        Assert.That(WoodInBag, Is.EqualTo(2));
        Assert.That(Time.Scale, Is.Zero, "the chest is still open");
    }

    [Test]
    public void Taking_everything_begins_with_the_best_and_says_why_something_stays()
    {
        Current.Vitals.maxWeight = MetaItemConfig.instance.GetMetaItemByID(Goods.Bread)!.weight * 2 + WoodWeight * 3 + 1;
        OpenChest(game, (Goods.Planks, 10), (Goods.Bread, 2));
        var complaints = HearComplaints();

        game.Press(Key.E);
        Assert.That((InBag(Goods.Bread).num, WoodInBag, complaints.Count), Is.EqualTo((2, 3, 1)));

        game.Press(Key.E);
        Assert.That((WoodInBag, complaints.Count), Is.EqualTo((3, 2)));
    }

    [Test]
    public void Asking_twice_in_one_frame_moves_a_pile_once()
    {
        game.Carrying(Goods.Planks, 4);
        var (chest, wood) = (OpenChest(game), InBag(Goods.Planks));

        SwitchItemCellRender.AskToMove(SwitchItemCellRender.TYPE.BAG, wood, chest, 3);
        SwitchItemCellRender.AskToMove(SwitchItemCellRender.TYPE.BAG, wood, chest, 3);
        SwitchItemCellRender.AskToMove(SwitchItemCellRender.TYPE.BAG, wood, chest, 3);

        Assert.That(chest.itemVoList.Single().num, Is.EqualTo(4));
    }

    [Test]
    public void Storing_everything_leaves_what_is_worn()
    {
        game.Carrying(Goods.Planks, 4).Carrying(Goods.NightCap).Carrying(Goods.Broom);
        BagScreens.Wear(Goods.NightCap);
        QBDialogManger.Instance.PopDialog(DialogConfig.SafeHouseStorageDialog);
        game.Step(0.4f);

        game.Press(Key.Q);

        Assert.That(Current.Player.bagList.Select(item => item.metaID), Is.EqualTo(new[] { Goods.NightCap }));
        Assert.That(game.Find<Button>("SafeHouseStorageDialog/LeftBtn").interactable, Is.False);
    }

    [Test]
    public void A_lucky_chest_gives_its_extra_once()
    {
        var chest = OpenChest(game);
        chest.isExtraGainChest = true;
        game.Press(Key.Escape);
        var found = Current.Player.bagList.Sum(item => item.num);

        QBDialogManger.Instance.PopDialog(DialogConfig.SearchChestDialog, chest.UID)!.Close();

        Assert.That(found, Is.Positive);
        Assert.That(Current.Player.bagList.Sum(item => item.num), Is.EqualTo(found));
    }

    [Test]
    public void A_chest_that_does_not_exist_closes_before_anything_can_be_put_into_it()
    {
        LogWatch.Expect("no chest to show");
        QBDialogManger.Instance.PopDialog(DialogConfig.SearchChestDialog, "nowhere");
        game.Step();

        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.Zero);
    }

    [Test]
    public void A_cell_that_is_used_again_shows_nothing_of_its_last_item()
    {
        PlayerVoHanlder.GainItem(Goods.Axe, 1, reformLv: 2, showTip: false);
        BagScreens.Wear(Goods.Axe);
        OpenChest(game, (Goods.Planks, 3));
        var (used, neverUsed) = (FirstCell("Bag"), FirstCell("Bag").Parent!.Children[^1]);

        game.Tap(used);
        game.Step(0.4f);

        Assert.That(Looks(used), Is.EqualTo(Looks(neverUsed)));

        static IEnumerable<object?> Looks(SceneObject cell) =>
            cell.GetComponentsBelow<Graphic>().Select(part => (object?)(part.SceneObject.Name, part is Image image ? image.picture : null));
    }

    private static List<string> HearComplaints()
    {
        var heard = new List<string>();
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.UICOMMON_SHOW_ERROR_MSG, heard.Add);
        return heard;
    }

    private SceneObject FirstCell(string side) => game.Find($"SearchChestDialog/{side}/Viewport/Content").Children[0];
}
