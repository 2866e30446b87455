using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Takes what the tasks of the story mode owe.</summary>
public static class Claiming
{
    /// <summary>From the story's home, and back to it. It goes by the dots on the tabs.</summary>
    /// <returns>How many tasks have paid.</returns>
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
