using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Chests, bodies and finds.</summary>
public static class Searching
{
    /// <summary>Opens every dark room, kills everybody, and looks into everything once.</summary>
    public static void ClearBuilding(this Bot bot, Func<bool>? until = null)
    {
        var searched = new HashSet<Component>();
        while (until?.Invoke() != true && Nearest(LeftToDo().Except(searched)) is { } next)
        {
            if (next is ZombieObjectHolder enemy) bot.Kill(enemy);
            else if (next is SceneBlackCover) bot.WalkTo(next);
            else bot.Search(next);
            if (next is not ZombieObjectHolder) searched.Add(next);
        }
        bot.HasBeatenBoss = false;
    }

    public static void Search(this Bot bot, Component chest)
    {
        bot.Note($"searches {chest.SceneObject.Name}");
        bot.Use(chest, until: () => IsOpen(DialogConfig.SearchChestDialog));
        bot.AnswerDialogs();
    }

    /// <summary>In the open dialog of a chest. What he needs less makes room for what he needs more.</summary>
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
                var ballast = Bag.Where(item => item.metaID != wanted.metaID && Needs.Of(item) < need).MinBy(Needs.Of);
                var hasMoved = Survivor.GetCanSwitchItemByVo(wanted) > 0
                    ? bot.Move(wanted, window, "Chest")
                    : ballast != null && bot.Move(ballast, window, "Bag");
                if (!hasMoved) break;
            }
        }
        if (TopWindow == window) bot.Press(Key.Escape);
    }

    /// <summary>To the other side of a chest's dialog.</summary>
    /// <param name="side">"Bag" or "Chest".</param>
    /// <returns>Whether it was to be seen there.</returns>
    public static bool Move(this Bot bot, ItemVo item, SceneObject window, string side)
    {
        var cell = Wearing.CellOf(item, window.Find(side)!);
        if (cell != null) bot.Tap(cell);
        return cell != null;
    }

    /// <summary>What is in a dark room he can't know.</summary>
    private static IEnumerable<Component> LeftToDo()
    {
        var dark = DarkRooms;
        return All<Component>().Where(CanBeSearched).Concat(Enemies).Where(thing => !dark.Exists(room => IsIn(room, thing))).Concat(dark);
    }

    private static bool CanBeSearched(Component thing) =>
        thing is SceneChestBox or SceneZombieDiedChest or ActiveSceneMissionItem or PassiveSceneMissionItem
        && thing.GetComponent<Collider>() is { enabled: true };
}
