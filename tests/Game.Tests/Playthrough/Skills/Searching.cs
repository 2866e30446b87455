using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Chests, bodies and finds.</summary>
public static class Searching
{
    /// <summary>Kills everybody, and looks into everything once.</summary>
    public static void ClearBuilding(this Bot bot, Func<bool>? until = null)
    {
        var searched = new HashSet<Component>();
        while (until?.Invoke() != true && Nearest(All<Component>().Where(CanBeSearched).Except(searched).Concat(Enemies)) is { } next)
        {
            if (next is ZombieObjectHolder enemy) bot.Kill(enemy);
            else if (searched.Add(next)) bot.Search(next);
        }
    }

    public static void Search(this Bot bot, Component chest)
    {
        bot.Note($"searches {chest.SceneObject.Name}");
        bot.Use(chest, until: () => IsOpen(DialogConfig.SearchChestDialog));
        bot.AnswerDialogs();
    }

    /// <summary>In the open dialog of a chest. Materials make room for things that can be used.</summary>
    public static void TakeWhatFits(Bot bot, SceneObject window)
    {
        var chest = window.GetComponent<ItemSwithDialog>()!.chestVo.itemVoList;
        bot.Note($"takes {string.Join(", ", chest.Select(item => $"{item.num} {item.metaID}"))}");
        bot.Press(Key.E);

        while (TopWindow == window && chest.Find(item => !IsBallast(item)) is { } wanted)
        {
            if (Survivor.GetCanSwitchItemByVo(wanted) > 0) bot.Tap(Wearing.CellOf(wanted, window.Find("Chest")!)!);
            else if (Bag.Where(IsBallast).MaxBy(item => item.TotalWeight) is { } load) bot.Tap(Wearing.CellOf(load, window.Find("Bag")!)!);
            else break;
        }
        if (TopWindow == window) bot.Press(Key.Escape);
    }

    private static bool IsBallast(ItemVo item) => item.meta is { type: MetaItem.ITEM_TYPE.MATERIAL, weight: > 1 };

    private static bool CanBeSearched(Component thing) =>
        thing is SceneChestBox or SceneZombieDiedChest or ActiveSceneMissionItem or PassiveSceneMissionItem
        && thing.GetComponent<Collider>() is { enabled: true };
}
