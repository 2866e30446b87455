/*
 * Clears the windows that lie over the game, so that other skills can go on. AnswerDialogs looks
 * up the top window by name: those in the table get their own answer, the others go to SendAway,
 * which uses the keys and buttons that the window itself offers. It returns only when no window is
 * left, so one that withstands its answer keeps the bot here.
 */
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Closes dialogs and screens that open by themselves.</summary>
public static class Answering
{
    /// <summary>The windows that need more than a key to close them.</summary>
    private static readonly Dictionary<string, Action<Bot, SceneObject>> answers = new()
    {
        [DialogConfig.SearchChestDialog] = Searching.TakeWhatFits,
        [nameof(NamingUI)] = GiveName,
        [nameof(MissionTradeDialog)] = SwapForPart,
    };

    /// <returns>Whether there were any.</returns>
    public static bool AnswerDialogs(this Bot bot)
    {
        if (TopWindow == null) return false;
        // The top window is looked up afresh in each pass, since an answer may open another one or
        // leave the same one open.
        while (TopWindow is { } window)
        {
            bot.Note($"answers {window.Name}");
            bot.Wait();
            answers.GetValueOrDefault(window.Name, SendAway)(bot, window);
        }
        return true;
    }

    /// <summary>Closes a window by Escape, else by Enter, else by any button.</summary>
    private static void SendAway(Bot bot, SceneObject window)
    {
        // Covered controls don't count. If none is in reach, nothing is pressed, and AnswerDialogs
        // tries again after its next wait.
        var keys = window.GetComponentsBelow<Shortcut>().Where(shortcut => IsInReach(shortcut.SceneObject))
            .SelectMany(shortcut => new[] { shortcut.key, shortcut.otherKey }).ToList();
        var button = window.GetComponentsBelow<Button>().Find(button => IsInReach(button.SceneObject));
        if (keys.Contains(Key.Escape)) bot.Press(Key.Escape);
        else if (keys.Contains(Key.Enter)) bot.Press(Key.Enter);
        else if (button != null) bot.Tap(button.SceneObject);
    }

    private static void SwapForPart(Bot bot, SceneObject window) =>
        bot.Press(window.GetComponent<MissionTradeDialog>()!.tradeBtn.interactable ? Key.Enter : Key.Escape);

    private static void GiveName(Bot bot, SceneObject window)
    {
        bot.Tap(window.GetComponent<NamingUI>()!.nameInput.SceneObject);
        // With Control held, A selects the text already in the field, so that the name replaces it
        // instead of joining it.
        Input.KeyDown(Key.Control);
        bot.Press(Key.A);
        Input.KeyUp(Key.Control);
        bot.Write(Current.Account.language == GlobalConfig.I18N_EN ? "Robin" : "小灯");
        bot.Press(Key.Enter);
        bot.WaitUpTo(5, () => TopWindow != window);
    }
}
