using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Takes the rewards of finished tasks in the story mode.</summary>
public static class Claiming
{
    /// <summary>Takes all rewards, from the home screen and back to it. The red dots on the tabs show where there are any.</summary>
    /// <returns>The number of rewards.</returns>
    public static int TakeWhatIsDue(this Bot bot)
    {
        bot.Note("takes what is due");
        bot.AnswerDialogs();
        bot.Tap("SetUpSceneUI/Bottom/Tasks");
        bot.WaitUpTo(5, () => !World.HasPost);

        var (screen, taken) = (UIMgr.Instance.GetOpen<TaskUI>()!, 0);
        foreach (var dot in new[] { screen.dailyRedTip, screen.branchRedTip })
        {
            while (dot.IsActive)
            {
                bot.Tap(dot.Transform.Parent!.SceneObject);
                bot.Press(Key.Enter);
                if (!IsOpen(nameof(GainItemsUI))) continue;

                taken++;
                bot.Tap("GainItemsUI/ContentPanel/OkBtn");
            }
        }
        bot.AnswerDialogs();
        return taken;
    }
}
