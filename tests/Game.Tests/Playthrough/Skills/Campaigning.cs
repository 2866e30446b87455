/*
 * Plays story places through keys and taps. FightFor and Sweep both begin with LookAt, which
 * closes dialogs, turns to the right chapter and taps the place; the next key then starts the
 * fight or the sweep. FightFor leaves the fight itself to WinPlace, and works through the screens
 * after it until the home screen is free.
 */
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Fights and sweeps places of the story mode, from the home screen and back to it. Places are counted from 0.</summary>
public static class Campaigning
{
    /// <summary>
    /// The scene alone isn't enough, as the loading screen can still lie on top of it.
    /// </summary>
    private static bool IsHome => Scenes.Current == GlobalConfig.SCENE_WELCOME && !IsOpen(nameof(LoadingUI));

    /// <summary>Fights for a place. The hero isn't revived for diamonds.</summary>
    /// <returns>Whether the place is won.</returns>
    public static bool FightFor(this Bot bot, int place)
    {
        var hero = Current.Hero;
        bot.Note($"sets out for {DungeonConfig.Instance.checkpoint[place].ID} with power {hero.fightPower}");
        bot.LookAt(place);
        bot.Press(Key.Enter);
        while (IsOpen(nameof(PreWarTipsUI))) bot.Press(Key.Enter);
        while (Scenes.Current != GlobalConfig.SCENE_GAME || IsOpen(nameof(LoadingUI))) bot.Wait();

        var isWon = bot.WinPlace();
        var meals = ItemMgr.Instance.GetUsedItems().Values.Sum();
        bot.Note($"has {(isWon ? "won" : "lost")} with {hero.Hp} of {hero.maxHp} health, after {meals} meals");
        while (!IsHome)
        {
            // Loading is only waited out. After a victory Enter accepts the screens, except
            // RepairUI, which gets Escape like everything after a defeat. With no window open,
            // Enter is for GoWinBtn.
            if (IsOpen(nameof(LoadingUI))) bot.Wait();
            else if (TopWindow != null) bot.Press(isWon && !IsOpen(nameof(RepairUI)) ? Key.Enter : Key.Escape);
            else if (SceneObject.FindActive("Top/GoWinBtn") != null) bot.Press(Key.Enter);
            else bot.Wait();
        }
        bot.WaitUpTo(5, () => !World.HasPost);
        bot.AnswerDialogs();
        return isWon;
    }

    public static void Sweep(this Bot bot, int place)
    {
        bot.Note($"sweeps {DungeonConfig.Instance.checkpoint[place].ID}");
        bot.LookAt(place);
        bot.Press(Key.S);
        bot.WaitUpTo(5, () => !World.HasPost);
        bot.AnswerDialogs();
    }

    private static void LookAt(this Bot bot, int place)
    {
        // Splits the running number: if a chapter had 10 places, place 23 would be house 3 of
        // chapter 2, both counted from 0.
        var (chapter, house) = Math.DivRem(place, DungeonConfig.CheckPointsPerChapter);
        bot.AnswerDialogs();
        if (CombatMgr.Instance.CurrentChapterIndex != chapter)
        {
            bot.Press(Key.M);
            bot.Tap(UIMgr.Instance.GetOpen<ChapterSelectUI>()!.list.Children[chapter]);
            bot.Press(Key.Enter);
        }
        bot.Tap(All<ChapterUI>().Single().buildList[house].SceneObject);
    }
}
