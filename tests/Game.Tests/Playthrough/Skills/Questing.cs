using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Fights for a place of the story mode, and reaches its goal.</summary>
public static class Questing
{
    private const float LowHealth = 0.45f, WornDown = 0.75f;
    private const float FewSteps = 7, RightBefore = 0.2f;

    public static bool IsDecided => CombatMgr.Instance.IsWin || GlobalConfig.JustLost;

    /// <summary>The remaining seconds as the clock shows them; null for a fight without one.</summary>
    public static string? SecondsLeft => Hud?.countDown.text;

    private static GameSceneUI? Hud => All<GameSceneUI>().FirstOrDefault();

    /// <summary>Plays until the fight is won or lost. The screens after that stay open.</summary>
    /// <returns>Whether the fight is won.</returns>
    public static bool WinPlace(this Bot bot)
    {
        bot.AnswerDialogs();
        if (!GameVariable.IsAutoSelectTarget) bot.Press(Key.Q);
        while (!IsDecided)
        {
            if (bot.AnswerDialogs() || bot.FightWhoIsNear()) continue;

            var goal = bot.Habits.LooksAround && Nearest(Finds().Where(IsOnTheWay)) is { } find ? find : Goal();
            if (goal == null) bot.Wait();
            else if (goal is ZombieObjectHolder { IsFriendly: false } enemy && FloorsUp(enemy) == 0 && Walking.DoorBefore(enemy) == null)
                bot.Kill(enemy);
            else if (Walking.IsAt(goal)) bot.Address(goal);
            else bot.Approach(goal, until: () => IsDecided || Fighting.Threat != null);
        }
        return CombatMgr.Instance.IsWin;
    }

    /// <summary>Fights an enemy for a moment. In the story mode, each blow needs a press of its own.</summary>
    public static void TradeBlowsWith(this Bot bot, ZombieObjectHolder enemy)
    {
        if (bot.AnswerDialogs() || bot.DrawWeapon()) return;

        var hero = Current.Hero;
        var food = Array.FindIndex(
            Hud!.sceneItemViews, view => Outfitting.IsFood(view.Id) && view.icon.SceneObject.IsActive && view.mask.fillAmount == 0);
        if (hero.Hp < LowHealth * hero.maxHp && food >= 0) bot.Press(Key.Digit5 + food);
        if (IsDecided || enemy == null) return;

        if (Fighting.HasTarget) bot.Hold(Key.Space, 0.1f, () => IsDecided);
        else bot.Approach(Fighting.Threat ?? enemy, until: () => IsDecided || Fighting.HasTarget);
    }

    private static void Address(this Bot bot, Component thing)
    {
        if (thing is NPCObjectHolder && SceneObject.FindActive("NpcBar/Root/TalkBtn") != null) bot.Press(Key.R);
        else bot.Click(thing, until: () => IsDecided);
        if (!IsOpen(nameof(RepairUI))) return;
        if (WeaponToMend is { } weapon) bot.Mend(weapon);
        else if (thing != null) bot.StepUpTo(thing);
    }

    /// <summary>Goes right up to a thing, because a repair table stands nearer and would get the key.</summary>
    private static void StepUpTo(this Bot bot, Component thing)
    {
        bot.AnswerDialogs();
        bot.Hold(Ahead(thing) < 0 ? Key.A : Key.D, 0.5f, until: () => thing == null || Distance(thing) < RightBefore);
    }

    private static void Mend(this Bot bot, BagWeapon weapon)
    {
        bot.Note("mends his weapon");
        bot.Wait(0.5f);
        bot.Tap(UIMgr.Instance.GetOpen<RepairUI>()!.weaponViews.First(view => view.Id == weapon.id).SceneObject);
        bot.Press(Key.Enter);
    }

    private static BagWeapon? WeaponToMend => Weapons.FirstOrDefault(weapon => weapon.LeftUseTime < WornDown * weapon.lastring);

    /// <summary>The carried weapons, the best first.</summary>
    private static IEnumerable<BagWeapon> Weapons => HeroMgr.Instance.GetWeaponList().Values.OrderByDescending(Outfitting.Rank);

    private static IEnumerable<Component> Finds() => WeaponToMend == null ? All<BoxUI>() : [.. All<BoxUI>(), .. All<TableUI>()];

    private static bool IsOnTheWay(Component thing) =>
        FloorsUp(thing) == 0 && Distance(thing) < FewSteps && Walking.DoorBefore(thing) == null;

    // In fights against the clock there is no goal to walk to: the zombies come to the hero.
    private static Component? Goal() => CombatMgr.Instance.PassType switch
    {
        CombatPassType.KillBoss => Nearest(Enemies.Where(enemy => enemy.isBoss)),
        CombatPassType.CountDown => null,
        CombatPassType.Arrival => All<SceneExitSign>().Single(),
        CombatPassType.FindNpc => Nearest(All<NPCObjectHolder>()),
        CombatPassType.FindItem => Nearest(All<BoxUI>().Where(box => box.isTaskBox)),
        _ => Nearest(Enemies),
    };

    /// <summary>Takes the best weapon that isn't worn out, and against a boss the one with the highest attack.</summary>
    /// <returns>Whether the weapon was changed.</returns>
    private static bool DrawWeapon(this Bot bot)
    {
        var sound = Weapons.Where(weapon => weapon.LeftUseTime > 0).ToList();
        var isBossNear = Enemies.Any(other => other.isBoss && FloorsUp(other) == 0 && Walking.DoorBefore(other) == null);
        var id = (isBossNear ? sound.MaxBy(weapon => weapon.attack) : sound.FirstOrDefault())?.id ?? HeroMgr.BareHands;
        if (id == HeroMgr.Instance.WeaponId) return false;

        bot.Note("changes his weapon");
        bot.Press(Key.Digit1 + Array.FindIndex(Hud!.weaponViews, view => view.Id == id));
        return true;
    }
}
