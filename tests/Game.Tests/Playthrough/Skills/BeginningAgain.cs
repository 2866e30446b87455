using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Begins a new run after a lost one.</summary>
public static class BeginningAgain
{
    private static readonly Key[] heroKeys = [Key.Digit1, Key.Digit2, Key.Digit3];

    /// <summary>
    /// Leads from the dialog of the hero's death through the title to a new run with another hero, who is bought if needed.
    /// </summary>
    public static void BeginAgainAs(this Bot bot, int hero)
    {
        bot.Note("begins again");
        bot.Wait(1);
        bot.Press(Key.N);
        while (Scenes.Current != GlobalConfig.SCENE_WELCOME) bot.Wait();

        bot.Tap("Title/Menu/Game/Begin");
        while (QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.ChoiceHeroDialog))
        {
            var isAsked = IsOpen(DialogConfig.DiamondConfirmDialog) || IsOpen(nameof(StoreDialog));
            bot.Press(isAsked ? Key.Enter : heroKeys[hero]);
            bot.Wait(0.5f);
        }
        while (!IsOnFoot) bot.Wait();
    }
}
