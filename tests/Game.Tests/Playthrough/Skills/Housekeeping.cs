using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The work in the safe house. Each method says whether it was done, since the price may be too high.</summary>
public static class Housekeeping
{
    private const float LongestWork = 6;

    public static SafeHouseFurniture Workshop(string type) =>
        All<SafeHouseFurniture>().First(thing => SafeHouseFurniture.GetKeyByType(thing.type) == type);

    /// <summary>Repairs a broken workshop, and improves one that works.</summary>
    public static bool Improve(this Bot bot, string type)
    {
        var level = Run.GetWorkshopLevelByType(type);
        bot.Note($"improves the {type} from level {level}");
        bot.Open<QBDialogBasic>(Workshop(type), dialog => dialog is FixWorkshopDialog or WorkshopDialogBasic);
        return bot.Confirm(level == 0 ? Key.Enter : Key.U, () => Run.GetWorkshopLevelByType(type) > level);
    }

    /// <param name="length">From 0, a nap, to 2, a whole night.</param>
    public static bool Sleep(this Bot bot, int length)
    {
        bot.Note("goes to bed");
        bot.Open<BedWorkshopDialog>(Workshop(MetaWorkshopConfig.WORKSHOP_TYPE_BED));
        bot.Press(Key.Digit1 + length);
        if (bot.AnswerDialogs()) return false;

        bot.WaitUpTo(LongestWork, () => !All<SleepEffectManger>()[0].cover.IsActive);
        return true;
    }

    /// <summary>Makes an item at the workbench or in the kitchen.</summary>
    public static bool Make(this Bot bot, string item)
    {
        bot.Note($"makes {item}");
        bot.LookUp(item);
        var owned = Survivor.GetOwnItemNumByMetaId(item);
        return bot.Confirm(Key.Enter, () => Survivor.GetOwnItemNumByMetaId(item) > owned);
    }

    /// <summary>Opens the recipe of an item.</summary>
    public static void LookUp(this Bot bot, string item)
    {
        var recipe = MetaItemConfig.instance.GetMetaItemByID(item)!;
        var dialog = bot.Open<ToolWorkshopDialog>(Workshop(recipe.workShopType));
        bot.Tap(dialog.tabbar!.SceneObject.Find($"SubType_{recipe.workShopSubType}")!);
        bot.Tap(dialog.combineListRoot.GetComponentsBelow<RecipeCell>().First(cell => cell.Recipe == recipe).SceneObject);
    }

    /// <summary>Does the next step at a garden bed: repairs it, sows or harvests.</summary>
    public static bool Tend(this Bot bot, SafeHouseGarden garden)
    {
        bot.Note($"tends plot {garden.index}");
        bot.Open<QBDialogBasic>(garden, dialog => dialog is FixGardenDialog or GardenPlantDialog or GardenHarvestDialog);
        var before = (garden.Plot.isAlreadyFixed, garden.Plot.isDuringUse);
        return bot.Confirm(Key.Enter, () => (garden.Plot.isAlreadyFixed, garden.Plot.isDuringUse) != before);
    }

    public static bool Reform(this Bot bot, string weapon)
    {
        bot.Note($"has {weapon} rebuilt");
        bot.ShowToOldMan(weapon);
        var level = ReformDataMgr.Instance.GetReformLevelByMetaId(weapon);
        return bot.Confirm(Key.Enter, () => ReformDataMgr.Instance.GetReformLevelByMetaId(weapon) > level);
    }

    /// <summary>Chooses a weapon on Old Wick's screen, without rebuilding it.</summary>
    public static void ShowToOldMan(this Bot bot, string weapon)
    {
        bot.Tap(bot.Open<ReformTalkUI>(All<OldManStuff>()[0]).reformBtn.SceneObject);
        var table = TopWindow!.GetComponent<ReformUI>()!;
        bot.Tap(table.selectWeaponBtn.SceneObject);
        bot.Tap(table.WeaponListContent.Find(weapon)!);
    }

    /// <summary>Goes to a thing and opens its window, unless it is open already.</summary>
    public static T Open<T>(this Bot bot, Component thing, Func<T, bool>? isWanted = null) where T : Component
    {
        if (!IsThere()) bot.Use(thing, until: IsThere);
        bot.Wait(0.4f);
        return TopWindow!.GetComponent<T>()!;

        bool IsThere() => TopWindow?.GetComponent<T>() is { } window && isWanted?.Invoke(window) != false;
    }

    private static bool Confirm(this Bot bot, Key key, Func<bool> isDone)
    {
        bot.Press(key);
        bot.WaitUpTo(LongestWork, isDone);
        bot.AnswerDialogs();
        return isDone();
    }
}
