using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Searches chests and bodies, and picks up finds.</summary>
public static class Searching
{
    /// <summary>Opens all dark rooms, kills all zombies, and searches everything once.</summary>
    public static void ClearBuilding(this Bot bot, Func<bool>? until = null)
    {
        var searched = new HashSet<Component>();
        while (until?.Invoke() != true && Nearest(LeftToDo().Except(searched)) is { } next)
        {
            if (next is ZombieObjectHolder enemy) bot.Kill(enemy);
            else if (next is SceneBlackCover) bot.WalkTo(next);
            else bot.Search(next);
            // A mission item is gone once it is picked up. If it isn't, E has opened a chest beside it.
            if (next is SceneChestBox or SceneZombieDiedChest or SceneBlackCover) searched.Add(next);
        }
        bot.HasBeatenBoss = false;
    }

    public static void Search(this Bot bot, Component chest)
    {
        bot.Note($"searches {chest.SceneObject.Name}");
        bot.Use(chest, until: () => IsOpen(DialogConfig.SearchChestDialog));
        bot.AnswerDialogs();
    }

    /// <summary>
    /// Takes the most useful things from an open chest. Less useful things in the bag make room for them, but not what the server counts: a
    /// chest doesn't take that.
    /// </summary>
    public static void TakeWhatFits(Bot bot, SceneObject window)
    {
        var chest = window.GetComponent<ItemSwithDialog>()!.chestVo.itemVoList;
        bot.Note($"finds {Goods.List(chest)}");
        if (!chest.Exists(Needs.IsTooMuch)) bot.Press(Key.E);

        foreach (var wanted in chest.Where(item => !Needs.IsTooMuch(item)).OrderByDescending(Needs.Of).ToList())
        {
            while (TopWindow == window && chest.Contains(wanted))
            {
                var need = Needs.Of(wanted);
                var ballast = Bag.Where(item => item.metaID != wanted.metaID && !item.IsCountedByServer && Needs.Of(item) < need)
                    .MinBy(Needs.Of);
                var hasMoved = Survivor.GetCanSwitchItemByVo(wanted) > 0
                    ? bot.Move(wanted, window, "Chest")
                    : ballast != null && bot.Move(ballast, window, "Bag");
                if (!hasMoved) break;
            }
        }
        if (TopWindow == window) bot.Press(Key.Escape);
    }

    /// <summary>Moves an item to the other side of a chest's dialog.</summary>
    /// <param name="side">Where the item is: "Bag" or "Chest".</param>
    /// <returns>Whether it was visible there.</returns>
    public static bool Move(this Bot bot, ItemVo item, SceneObject window, string side)
    {
        var cell = Wearing.CellOf(item, window.Find(side)!);
        if (cell != null) bot.Tap(cell);
        return cell != null;
    }

    /// <summary>Everything that can still be searched, except in dark rooms, which a player can't see.</summary>
    private static IEnumerable<Component> LeftToDo()
    {
        var dark = DarkRooms;
        return All<Component>().Where(CanBeSearched).Concat(Enemies).Where(thing => !dark.Exists(room => IsIn(room, thing))).Concat(dark);
    }

    private static bool CanBeSearched(Component thing) =>
        thing is SceneChestBox or SceneZombieDiedChest or ActiveSceneMissionItem or PassiveSceneMissionItem
        && thing.GetComponent<Collider>() is { enabled: true };
}
