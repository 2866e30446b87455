/*
 * Starts a night from the house, keeps the cannons supplied until the night is finished, and
 * returns to the house by day; BangTheGong, Defend and GoToBed belong in that order. Defend picks
 * one cannon at a time, and Supply fetches what Needs names and carries it there. An errand breaks
 * off when a window opens, the night ends or its time is up, and Defend then chooses afresh.
 */
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Plays a defence night by carrying supplies to the cannons, without fighting.</summary>
public static class Defending
{
    private const float RunningLow = 0.5f;
    private const float SecondsForAnErrand = 25;
    private const float ArmsLength = 1.2f;

    private static DFGameMgr Night => DFGameMgr.Instance;

    private static bool IsAtNight => Scenes.Current == GlobalConfig.SCENE_DEFENCE;

    /// <summary>Begins a defence night, even if Auntie Gong warns against it.</summary>
    public static void BangTheGong(this Bot bot)
    {
        bot.Note("bangs the gong");
        bot.Use(All<DefendEntryStuff>().Single(), until: () => IsOpen(nameof(DefendEntryUI)));
        bot.Press(Key.Enter);
        while (!IsAtNight)
        {
            if (TopWindow?.GetComponent<NewTipUI>() is { } warning) bot.Tap(warning.leftBtn.SceneObject);
            else bot.Wait();
        }
    }

    /// <summary>Plays the night until the result is shown.</summary>
    public static void Defend(this Bot bot, bool carries = true)
    {
        while (!Night.IsFinish)
        {
            // Windows come first, because Supply gives up at once while one is open.
            if (bot.AnswerDialogs()) continue;

            // Cannons without needs are left out; null means waiting. Each floor adds 0.25: with
            // full health, a cannon with 0.3 of its ammunition one floor away scores 0.55, and
            // comes after one with 0.45 on this floor.
            var cannon = carries ? All<SceneWeaponStuff>().Where(cannon => Needs(cannon).Any()).MinBy(Urgency) : null;
            if (cannon != null) bot.Supply(cannon);
            else bot.Wait(0.5f);
        }
    }

    /// <summary>Leads from the result back into the house by day, without searching the bodies outside.</summary>
    public static void GoToBed(this Bot bot)
    {
        bot.Note("goes to bed");
        while (Scenes.Current != GlobalConfig.SCENE_MAIN)
        {
            if (TopWindow?.GetComponent<NewTipUI>() is { } question) bot.Tap(question.rightBtn.SceneObject);
            else bot.Press(TopWindow != null ? Key.Enter : Key.H);
        }
    }

    /// <summary>The order in which cannons get supplies: the lowest value first. Broken ones come before all others.</summary>
    private static float Urgency(SceneWeaponStuff cannon) =>
        Math.Min(cannon.BulletShare, cannon.HealthShare) + 0.25f * Math.Abs(FloorsUp(cannon));

    private static IEnumerable<string> Needs(SceneWeaponStuff cannon)
    {
        var kind = cannon.weaponCfg;
        // Parts are fetched only while the cannon still has ammunition. Otherwise it gets rounds
        // if its share is below half, so one errand is for parts or for rounds, not for both.
        if (cannon.NeedsRepair && cannon.Bullet > 0) return kind.repair_item.Select(part => part.id);
        return cannon.BulletShare < RunningLow ? [kind.Bullet] : [];
    }

    private static void Supply(this Bot bot, SceneWeaponStuff cannon)
    {
        var giveUp = Time.RealNow + SecondsForAnErrand;
        bool IsOver() => Night.IsFinish || TopWindow != null || Time.RealNow > giveUp;

        bot.Note($"supplies platform {cannon.platformId}");
        foreach (var id in Needs(cannon).OrderBy(id => Night.GetPickUpItemIndex(id)).ToList())
        {
            var heap = All<DefendRepairStuff>().Find(heap => heap.metaID == id);
            while (heap != null && !IsOver() && !HasArmsFull(id))
            {
                if (FloorsUp(heap) != 0 || Distance(heap) >= ArmsLength) bot.Approach(heap, IsOver);
                else bot.Click(heap, until: () => true);
            }
        }
        // What counts is nearWeapon and not the distance, so within arm's length the bot waits for
        // the game to notice the hero.
        while (!IsOver() && Night.nearWeapon != cannon)
        {
            if (FloorsUp(cannon) == 0 && Distance(cannon) < ArmsLength) bot.Wait();
            else bot.Approach(cannon, until: () => IsOver() || Night.nearWeapon == cannon);
        }
        if (!IsOver()) bot.Press(Key.Space);
    }

    private static bool HasArmsFull(string id) => Night.pickUpList.Any(slot => slot.metaID == id && slot.count == slot.maxValue);
}
