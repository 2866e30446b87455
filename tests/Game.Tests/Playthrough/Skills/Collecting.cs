/*
 * Goes through two offers by their keys, and then through the activity screen. An offer may not
 * open, so the top window is checked before Enter confirms it.
 */
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Takes the free things at home, and those for watching an advert.</summary>
public static class Collecting
{
    private const float LongestAdvert = 10;

    public static void TakeWhatIsFree(this Bot bot)
    {
        bot.Note("takes what is free");
        bot.AnswerDialogs();
        foreach (var (key, dialog) in new[] { (Key.O, nameof(ADBuffDialog)), (Key.P, nameof(ADAirdropDialog)) })
        {
            bot.Press(key);
            if (IsOpen(dialog)) bot.Press(Key.Enter);
            if (IsOpen(nameof(AdvertDialog))) bot.WatchAdvert();
            bot.AnswerDialogs();
        }

        bot.Press(Key.N);
        if (!IsOpen("OldActivityListUI")) return;
        bot.Press(Key.Digit2);
        bot.Press(Key.Z);
        bot.AnswerDialogs();
    }

    private static void WatchAdvert(this Bot bot)
    {
        var collect = TopWindow!.GetComponent<AdvertDialog>()!.collectBtn;
        // The button may still be disabled when the advert opens, so Enter has to wait until it
        // can be used.
        bot.WaitUpTo(LongestAdvert, () => collect.interactable);
        bot.Press(Key.Enter);
    }
}
