using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Upgrades the safe house, or moves into another one.</summary>
public static class Building
{
    private const float LongestScene = 13;

    /// <summary>Opens the upgrade screen at the builder's plan, if the plan is there.</summary>
    public static bool ReadPlan(this Bot bot)
    {
        if (Nearest(All<HouseUpgradeStuff>()) is not { } plan) return false;
        bot.Use(plan, until: () => IsOpen(nameof(HouseBuildUI)));
        bot.Wait();
        return true;
    }

    /// <returns>Whether the house has grown.</returns>
    public static bool UpgradeHouse(this Bot bot)
    {
        var level = PrestigeItemMgr.Instance.HouseLevel;
        if (!IsOpen(nameof(HouseBuildUI)) && !bot.ReadPlan()) return false;

        bot.Note($"asks for level {level + 1} of the house");
        bot.Press(Key.Enter);
        bot.WatchBuilders();
        return PrestigeItemMgr.Instance.HouseLevel > level;
    }

    /// <summary>Makes the present empty house the safe house.</summary>
    public static void MoveIn(this Bot bot)
    {
        bot.Note("moves in");
        bot.Use(Nearest(All<SceneTurnToSafehouseIcon>())!, until: () => IsOpen(nameof(CommonMsgDialog)));
        bot.Wait();
        bot.Press(Key.Enter);
        bot.WatchBuilders();
    }

    private static void WatchBuilders(this Bot bot)
    {
        bot.WaitUpTo(LongestScene, () => SceneObject.FindActive("Curtain/Blocker") == null);
        bot.AnswerDialogs();
    }
}
