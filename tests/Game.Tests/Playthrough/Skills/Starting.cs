using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>From the title into a run, and back into it after a death.</summary>
public static class Starting
{
    private const string Begin = "Title/Menu/Game/Begin";

    /// <summary>A new account: past the films, through the tutorial, and on the map until he has a name.</summary>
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

    /// <summary>From the title, on with the run that there is.</summary>
    public static void Continue(this Bot bot)
    {
        bot.Note("continues");
        bot.AnswerDialogs();
        bot.Tap(Begin);
        while (!IsOnMap && !IsOnFoot) bot.Wait();
    }

    /// <summary>Takes the plan up again after every death from which he can be reborn.</summary>
    /// <returns>Whether he has lived to its end.</returns>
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
