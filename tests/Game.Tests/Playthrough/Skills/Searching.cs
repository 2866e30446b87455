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

    /// <summary>In the open dialog of a chest. What he needs less makes room for what he needs more.</summary>
    public static void TakeWhatFits(Bot bot, SceneObject window)
    {
        var chest = window.GetComponent<ItemSwithDialog>()!.chestVo.itemVoList;
        bot.Note($"finds {string.Join(", ", chest.Select(item => $"{item.num} {item.metaID}"))}");
        bot.Press(Key.E);

        foreach (var wanted in chest.OrderByDescending(Need).ToList())
        {
            while (TopWindow == window && chest.Contains(wanted))
            {
                var ballast = Bag.Where(item => !item.isWear && Need(item) < Need(wanted)).MinBy(Need);
                if (Survivor.GetCanSwitchItemByVo(wanted) > 0) bot.Tap(Wearing.CellOf(wanted, window.Find("Chest")!)!);
                else if (ballast != null) bot.Tap(Wearing.CellOf(ballast, window.Find("Bag")!)!);
                else break;
            }
        }
        if (TopWindow == window) bot.Press(Key.Escape);
    }

    /// <summary>Medicine comes first, then what keeps him going, then the rest by what it is worth for its weight.</summary>
    private static float Need(ItemVo item)
    {
        const int vital = 200, useful = 100;
        var row = item.meta!;
        var worth = (float)row.tradeValue / Math.Max(1, row.weight);
        if (Eating.Gives(item, Eating.Health) > 0) return vital + worth;
        return Fighting.Strength(item) > 0 || Fighting.IsAmmunition(item) || Wearing.IsBetter(item) || row.isUseable ? useful + worth : worth;
    }

    private static bool CanBeSearched(Component thing) =>
        thing is SceneChestBox or SceneZombieDiedChest or ActiveSceneMissionItem or PassiveSceneMissionItem
        && thing.GetComponent<Collider>() is { enabled: true };
}
