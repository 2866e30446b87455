using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Begins and continues runs of the survival game from the title, and plays on after a death.</summary>
public static class Starting
{
    private const string Begin = "Title/Menu/Game/Begin";

    /// <summary>Begins the first run of a new account: skips the films, and plays the tutorial until the player has a name.</summary>
    public static void BeginFirstRun(this Bot bot)
    {
        bot.Note("begins a new game");
        bot.Tap("Title/Menu/Notices/Agree");
        bot.Tap(Begin);
        bot.Tap("Canvas/Skip");
        while (!IsOpen(DialogConfig.NewUserGuideDialog)) bot.Wait();

        bot.ClearBuilding();
        bot.Leave();
        while (Current.Hero.playerName == "")
        {
            if (!bot.AnswerDialogs()) bot.Wait();
        }
    }

    /// <summary>Continues the saved run from the title.</summary>
    public static void Continue(this Bot bot)
    {
        bot.Note("continues");
        bot.AnswerDialogs();
        bot.Tap(Begin);
        while (!IsOnMap && !IsOnFoot) bot.Wait();
    }

    /// <summary>Carries out a plan, and begins it again after each death from which the hero can be revived.</summary>
    /// <returns>Whether the plan was carried out to its end.</returns>
    public static bool Survive(this Bot bot, Action plan)
    {
        try
        {
            plan();
            return true;
        }
        catch (HeroDied)
        {
            return bot.GetUpAgain() && bot.Survive(plan);
        }
    }

    private static bool GetUpAgain(this Bot bot)
    {
        bot.Note("has died");
        bot.Wait(1);
        bot.Press(Key.Enter);
        if (IsOpen(DialogConfig.DiamondConfirmDialog)) bot.Press(Key.Enter);
        bot.WaitUpTo(5, () => Vitals.currentBlood > 0 && IsOnFoot && Map.CurrentEnterBuildVo == Map.SafeHouse);
        return Vitals.currentBlood > 0;
    }
}
