using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Fights for a place of the story mode, and does there what it asks for.</summary>
public static class Questing
{
    private const float LowHealth = 0.45f;

    public static bool IsDecided => CombatMgr.Instance.IsWin || GlobalConfig.JustLost;

    /// <summary>As the clock shows them, where there is one.</summary>
    public static string? SecondsLeft => Hud?.countDown.text;

    private static GameSceneUI? Hud => All<GameSceneUI>().FirstOrDefault();

    /// <summary>Ends the moment the fight is decided, and leaves the screens that follow alone.</summary>
    /// <returns>Whether it is won.</returns>
    public static bool WinPlace(this Bot bot)
    {
        while (!IsDecided)
        {
            if (bot.AnswerDialogs() || bot.FightWhoIsNear()) continue;

            var goal = Goal();
            if (goal == null) bot.Wait();
            else if (goal is ZombieObjectHolder { IsFriendly: false } enemy && FloorsUp(enemy) == 0 && Walking.DoorBefore(enemy) == null) bot.Kill(enemy);
            else if (Walking.IsAt(goal)) bot.Press(Key.E);
            else bot.Approach(goal, until: () => IsDecided || Fighting.Threat != null);
        }
        return CombatMgr.Instance.IsWin;
    }

    /// <summary>One moment of a fight. Here every blow wants a press of its own.</summary>
    public static void TradeBlowsWith(this Bot bot, ZombieObjectHolder enemy)
    {
        if (bot.AnswerDialogs() || bot.DrawSoundWeapon()) return;

        var (hero, food) = (HeroMgr.Instance.HeroDataInfo, Hud!.sceneItemViews[0]);
        if (hero.Hp < LowHealth * hero.maxHp && food.icon.SceneObject.IsActive && food.mask.fillAmount == 0) bot.Press(Key.Digit5);
        if (IsDecided || enemy == null) return;

        if (Fighting.HasTarget) bot.Hold(Key.Space, 0.1f, () => IsDecided);
        else bot.Approach(Fighting.Threat ?? enemy, until: () => IsDecided || Fighting.HasTarget);
    }

    // Against the clock it doesn't hide outside: it fights for as long as anybody comes.
    private static Component? Goal() => CombatMgr.Instance.PassType switch
    {
        CombatPassType.KillBoss => Nearest(Enemies.Where(enemy => enemy.isBoss)),
        CombatPassType.Arrival => All<SceneExitSign>().Single(),
        CombatPassType.FindNpc => Nearest(All<NPCObjectHolder>()),
        CombatPassType.FindItem => Nearest(All<BoxUI>().Where(box => box.isTaskBox)),
        _ => Nearest(Enemies),
    };

    /// <returns>Whether the one in his hand had worn out.</returns>
    private static bool DrawSoundWeapon(this Bot bot)
    {
        if (Tools.Instance.GetPlayerObjectHolder()!.Weapon.IsLoaded) return false;

        var slot = Array.FindIndex(Hud!.weaponViews, view => BagMgr.Instance.GetWeaponInfoById(view.Id) is { LeftUseTime: > 0 });
        bot.Note("changes his weapon");
        bot.Press(Key.Digit1 + Math.Max(0, slot));
        return true;
    }
}
