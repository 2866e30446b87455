using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Puts on clothes and takes weapons, in the bag dialog.</summary>
public static class Wearing
{
    /// <summary>Puts on a garment, or puts any other item at hand.</summary>
    public static void Wear(this Bot bot, ItemVo item)
    {
        bot.Note($"wears {item.metaID}");
        bot.ChooseInBag(item, Key.Q);
    }

    /// <summary>Whether a garment is better than the worn one. The dearer one counts as better.</summary>
    public static bool IsBetter(ItemVo item) => item.meta is { type: MetaItem.ITEM_TYPE.EQUIPMENT } row
        && !Survivor.equipmentList.Any(worn => worn?.meta!.wearType == row.wearType && worn.meta.tradeValue >= row.tradeValue);

    /// <returns>Whether anything was changed.</returns>
    public static bool Dress(this Bot bot)
    {
        var better = Bag.Find(IsBetter);
        if (better != null) bot.Wear(better);
        return better != null;
    }

    /// <summary>Opens the bag, taps the item, presses a key on its card, and closes everything again.</summary>
    public static void ChooseInBag(this Bot bot, ItemVo item, Key key)
    {
        bot.Press(Key.Tab);
        bot.Choose(item, key);
        bot.AnswerDialogs();
    }

    /// <returns>Whether the bag was open, with nothing above it.</returns>
    public static bool Choose(this Bot bot, ItemVo item, Key key)
    {
        if (!IsOpen(DialogConfig.BagDialog) || CellOf(item, TopWindow!) is not { } cell) return false;

        bot.Tap(cell);
        bot.Press(key);
        return true;
    }

    public static SceneObject? CellOf(ItemVo item, SceneObject grid) =>
        grid.GetComponentsBelow<ItemCellRenderBasic>().Where(cell => cell.vo == item).Select(cell => cell.SceneObject).FirstOrDefault();
}
