/*
 * Puts the task screen into the states worth looking at. Each method first gives the server its
 * progress, or says how far the story is won, and only then presses its way from the home to the
 * screen, so that the screen opens on data already in place. TaskUI is the base of two further
 * states, which go on pressing from there, and TaskTests presses the same take button by its
 * constant.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Items;
using KeepTheLamp.Tests.Modes.Fights;

namespace KeepTheLamp.Tests.Progression;

/// <summary>The tasks of the story mode, reached from its home.</summary>
public static class TaskScreens
{
    public const string FirstTakeBtn = "TaskDailyItem0/TakeBtn";

    /// <summary>The tasks in the middle of a day: some are done, some begun, and the reward of one is collected.</summary>
    [ScreenState]
    public static void TaskUI(LoggedInGame game)
    {
        var tasks = game.Server.The<Tasks>();
        tasks.Count(TaskType.KILL, 100);
        tasks.Count(TaskType.WIN, 3);
        tasks.Count(TaskType.ENHANCED_WEAPONS, 1);
        tasks.Count(TaskType.KILL_BOSS);
        tasks.paidToday.Add(7);
        tasks.paid.Add(1);
        game.AtStoryHome(won: 26, level: 25).Press("Bottom/Tasks");
    }

    [ScreenState]
    public static void TaskUI_paying(LoggedInGame game)
    {
        TaskUI(game);
        game.Press(FirstTakeBtn).Step(0.3f);
    }

    [ScreenState]
    public static void TaskUI_all_paid(LoggedInGame game)
    {
        var tasks = game.Server.The<Tasks>();
        // Each daily row is counted up to its own target before its id is marked as paid, so the
        // server holds no reward without the progress behind it.
        foreach (var row in IndexConfig.Instance.Task) tasks.Count((TaskType)row.taskType, row.taskVal);
        tasks.paidToday.UnionWith(IndexConfig.Instance.Task.Select(row => (int)row.ID));
        game.WellOff().Press("Bottom/Tasks");
    }

    [ScreenState]
    public static void TaskUI_wall_log(LoggedInGame game) => game.AtStoryHome(won: 37, level: 35).Press("Bottom/Tasks").Press("Tabs/Main");

    [ScreenState]
    public static void TaskUI_bare_wall(LoggedInGame game) => game.AtStoryHome(won: 1).Press("Bottom/Tasks").Press("Tabs/Main");

    [ScreenState]
    public static void TaskUI_some_day(LoggedInGame game)
    {
        TaskUI(game);
        game.Press("Tabs/Branch");
    }
}
