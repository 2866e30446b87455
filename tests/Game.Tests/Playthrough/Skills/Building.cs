using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Makes the house larger, or another one its home.</summary>
public static class Building
{
    private const float LongestScene = 13;

    /// <summary>The plan stands at home only while the workshops are ready for it.</summary>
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

    /// <summary>Into the empty safe house that it stands in.</summary>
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
