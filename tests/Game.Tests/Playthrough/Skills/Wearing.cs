using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The bag, and what is put on from it.</summary>
public static class Wearing
{
    /// <summary>Clothes are put on, anything else is kept at hand.</summary>
    public static void Wear(this Bot bot, ItemVo item)
    {
        bot.Note($"wears {item.metaID}");
        bot.ChooseInBag(item, Key.Q);
    }

    /// <summary>What traders pay more for is taken to be better.</summary>
    /// <returns>Whether he has changed anything.</returns>
    public static bool Dress(this Bot bot)
    {
        var better = Bag.Where(item => item.meta!.type == MetaItem.ITEM_TYPE.EQUIPMENT)
            .GroupBy(item => item.meta!.wearType)
            .Select(alike => alike.MaxBy(item => (item.meta!.tradeValue, item.isWear))!)
            .FirstOrDefault(item => !item.isWear);
        if (better != null) bot.Wear(better);
        return better != null;
    }

    /// <summary>Opens the bag, taps the item, presses a key on its card, and closes everything again.</summary>
    public static void ChooseInBag(this Bot bot, ItemVo item, Key key)
    {
        bot.Press(Key.Tab);
        if (IsOpen(DialogConfig.BagDialog) && CellOf(item, TopWindow!) is { } cell)
        {
            bot.Tap(cell);
            bot.Press(key);
        }
        bot.AnswerDialogs();
    }

    public static SceneObject? CellOf(ItemVo item, SceneObject grid) =>
        grid.GetComponentsBelow<ItemCellRenderBasic>().Where(cell => cell.vo == item).Select(cell => cell.SceneObject).FirstOrDefault();
}
