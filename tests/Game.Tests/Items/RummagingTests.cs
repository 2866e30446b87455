/*
 * Taps at random through three dialogs in turn and checks after each tap that items were only
 * moved. The test fills bag and chest, takes a census of bag, chest and storage box, and then lets
 * Open and TapSomething do the playing. After a tap the census must be unchanged, CheckSlots
 * compares the slots with the items marked as worn, and CheckWhatIsShown compares the dialog with
 * the bag. The random and chest fields are set at the start of the test, and the helpers depend on
 * both.
 */
using static KeepTheLamp.Tests.Items.ItemScreens;

namespace KeepTheLamp.Tests.Items;

/// <summary>A player who taps at random between bag, chest, storage box and slots.</summary>
public sealed class RummagingTests : LoggedInTest
{
    /// <summary>
    /// 75 visits give each of the three dialogs 25 turns, and with 40 taps a visit there are 3000
    /// taps.
    /// </summary>
    private const int Visits = 75;
    private const int TapsPerVisit = 40;

    private Random random;
    private ChestVo chest;

    private static ChestVo Box => Current.Run.storageBox;

    private static int Weight => Current.Player.bagList.Sum(item => item.meta!.weight * item.num);

    [Test]
    public void No_item_appears_or_vanishes_and_the_weight_is_right()
    {
        // The fixed seed makes a failure repeatable. One more or one fewer call to random changes
        // everything that follows.
        random = new Random(16);
        Packed(game);
        PlayerVoHanlder.GainItem(Goods.Axe, 2, reformLv: 1, showTip: false);
        chest = OpenChest(game, (Goods.Planks, 55), (Goods.PistolRounds, 130), (Goods.Bread, 14), (Goods.Broom, 1),
            (Goods.Parcel, 1), (Goods.Cement, 3), (Goods.BoardOfNails, 7), (Goods.WalkersPack, 1));
        game.Press(Key.Escape);
        var (census, changes) = (Census(), 0);

        for (var visit = 0; visit < Visits; visit++)
        {
            var dialog = Open(visit % 3);
            game.Step(0.35f);
            for (var tap = 0; tap < TapsPerVisit; tap++)
            {
                // Putting an item on leaves the weight as it is, so the number of worn items is
                // watched too.
                var before = (Weight, Current.Player.bagList.Count(item => item.isWear));
                TapSomething(dialog);
                if (before != (Weight, Current.Player.bagList.Count(item => item.isWear))) changes++;

                Assert.That(Census(), Is.EqualTo(census));
                // Only a gain is held to the limit. A bag that is already too heavy may still
                // become lighter in steps.
                if (Weight > before.Weight) Assert.That(Weight, Is.AtMost(Current.Vitals.maxWeight));
                CheckSlots();
                CheckWhatIsShown(dialog);
            }
            dialog.GetComponent<QBDialogBasic>()!.Close();
        }
        // More than 1000 of the 3000 taps must have changed something, otherwise the checks above
        // would pass on a game that ignores taps.
        Assert.That(changes, Is.GreaterThan(Visits * TapsPerVisit / 3), "the taps did meet something");
    }

    private static void CheckSlots()
    {
        var inSlots =
            Current.Player.equipmentList.Concat(Current.Player.weaponList).Concat(Current.Player.useableItemList).OfType<ItemVo>();
        // Worn items stay in bagList, so the slots must hold exactly the pieces marked there.
        // Comparing sorted uids also catches a piece that sits in two slots.
        Assert.That(inSlots.Select(item => item.uid).Order(),
            Is.EqualTo(Current.Player.bagList.Where(item => item.isWear).Select(item => item.uid).Order()));
        // An index of -1 means that no weapon is chosen; any other index must lead to a weapon.
        Assert.That(Current.Player.selectWeaponIndex == -1 || Current.Player.WeaponInHand != null);
    }

    private static void CheckWhatIsShown(SceneObject dialog)
    {
        // The dialogs keep their bag grid at one of two paths. Inactive cells count too, and a
        // cell without an item weighs 0.
        var cells = (dialog.Find("Bag") ?? dialog.Find("Panels/Bag"))!.GetComponentsBelow<ItemCellRenderBasic>(inactiveToo: true);
        Assert.That(cells.Sum(cell => (cell.vo?.meta!.weight ?? 0) * cell.num), Is.EqualTo(Weight));
        Assert.That(dialog.Find("Weight/Text")!.GetComponent<Text>()!.text, Is.EqualTo(WeightText.Of(Weight, Current.Vitals.maxWeight)));
    }

    /// <summary>
    /// Adds up the numbers per kind, durability and reform level, so the place and the split do not
    /// matter: 55 planks in the chest equal 20 in the bag and 35 in the box. Sorting keeps the text
    /// the same when items change their order.
    /// </summary>
    private string Census() => string.Join(", ", Current.Player.bagList.Concat(chest.itemVoList).Concat(Box.itemVoList)
        .GroupBy(item => (item.metaID, item.durability, item.reformLv), item => item.num)
        .OrderBy(kind => kind.Key)
        .Select(kind => (kind.Key, kind.Sum())));

    private SceneObject Open(int which) => (which switch
    {
        0 => QBDialogManger.Instance.PopDialog(DialogConfig.SearchChestDialog, chest.UID),
        1 => QBDialogManger.Instance.PopDialog(DialogConfig.BagDialog),
        _ => QBDialogManger.Instance.PopDialog(DialogConfig.SafeHouseStorageDialog),
    })!.SceneObject;

    /// <summary>
    /// Taps at random something visible that moves or wears items. In the details of an item only the buttons that do so.
    /// </summary>
    private void TapSomething(SceneObject dialog)
    {
        // Collected anew for each tap, as the last one may have changed the buttons. At least one
        // must be left, or the indexing below throws.
        var buttons = dialog.GetComponentsBelow<Button>().Where(button => button.interactable && MovesThings(button.SceneObject)).ToList();
        var target = buttons[random.Next(buttons.Count)].SceneObject;
        // A target that lies under something else or out of view is not pressed. The turn still
        // counts as one of the taps.
        if (Canvases.ObjectAt(TestGame.PlaceOf(target)) is not { } top || !top.IsWithin(target))
        {
            game.Step();
            return;
        }

        // About one press in 25 on such a cell is held for 1.1 seconds. Other targets draw no
        // random number here.
        var isLongPress = target.GetComponent<SwitchItemCellRender>() != null && random.Next(25) == 0;
        game.Press(target);
        game.Step(isLongPress ? 1.1f : 0.02f);
        game.Release(TestGame.PlaceOf(target));
        game.Step();
        if (UIMgr.Instance.GetOpenUICount() == 0) return;

        // After a long press the Right key is pressed zero to five times before Enter, so the
        // choice varies. Whatever is still open afterwards gets Escape.
        for (var more = isLongPress ? random.Next(6) : 0; more > 0; more--) game.Press(Key.Right);
        game.Press(isLongPress ? Key.Enter : Key.Q);
        if (UIMgr.Instance.GetOpenUICount() > 0) game.Press(Key.Escape);

        bool MovesThings(SceneObject button) => button.Name switch
        {
            "CloseBtn" or "DoneBtn" or "Skill" or "ChangeRoleBtn" => false,
            "LeftBtn" => dialog.Name == DialogConfig.SafeHouseStorageDialog,
            _ => true,
        };
    }
}
