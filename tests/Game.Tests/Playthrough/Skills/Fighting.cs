using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Fights zombies with the best weapon in the bag.</summary>
public static class Fighting
{
    private const float TooNear = 4;
    private const float ArmsLength = 1.5f, OnHisToes = 0.4f;

    private static readonly Key[] weaponKeys = [Key.Digit2, Key.Digit3, Key.Digit4];

    /// <summary>The nearest enemy that can reach the hero in a moment.</summary>
    public static ZombieObjectHolder? Threat => !IsOnFoot ? null
        : Nearest(Enemies.Where(enemy => FloorsUp(enemy) == 0 && IsTooNear(enemy) && Walking.DoorBefore(enemy) == null));

    public static bool HasGunInHand => Survivor.WeaponInHand is { } weapon && Goods.AsWeapon(weapon)!.isShootBullet;

    public static bool HasTarget => Tools.Instance.GetPlayerObjectHolder()!.FindEnemy() != null;

    /// <summary>The damage for which ammunition is saved: for the next boss, and later also for the airport fight.</summary>
    private static int HarmKept => VoManger.instance.blackBoard.isDuringFinalFight ? 0 : Parts.IsEndInSight ? 3000 : 2000;

    private static int Crowd => Enemies.Count(enemy => FloorsUp(enemy) == 0 && Distance(enemy) < ArmsLength);

    /// <returns>Whether there was an enemy.</returns>
    public static bool FightWhoIsNear(this Bot bot)
    {
        if (Threat is not { } enemy) return false;
        bot.Kill(enemy);
        return true;
    }

    /// <summary>Attacks the enemies within reach, the nearest first, and with a wide weapon if there are many.</summary>
    /// <returns>Whether there was an enemy.</returns>
    public static bool StrikeWhoIsInReach(this Bot bot)
    {
        if (bot.DrawBestWeapon(Crowd, savesRounds: true)) return true;
        if (Threat is { } enemy && IsBehind(enemy)) bot.TurnTo(enemy);
        else if (HasTarget) bot.Hold(Key.Space, 0.5f, until: () => !IsOnFoot || !HasTarget || bot.SeesItComing());
        else return false;
        return true;
    }

    /// <summary>Follows an enemy until it is dead, and kills others on the way.</summary>
    public static void Kill(this Bot bot, ZombieObjectHolder enemy)
    {
        var (kind, isBoss) = (enemy.metaID, enemy.isBoss);
        var savesRounds = !enemy.isBoss && !Dodging.IsGasFitter(enemy)
            && (enemy.metaActorProperty.attackRange < TooNear || Parts.IsEndInSight);
        bot.Note($"fights {kind}");
        while (!IsOver())
        {
            if (GlobalConfig.IsStoryMode)
            {
                bot.TradeBlowsWith(enemy);
                continue;
            }
            if (bot.AnswerDialogs() || bot.Heal() || bot.StepAside() || bot.KeepUpHisStrength()) continue;
            bot.FleeIfLosing();
            if (Interloper(enemy) is { } other) bot.Kill(other);
            if (IsOver() || bot.DrawBestWeapon(Crowd, savesRounds) || bot.Lure(enemy)) continue;
            if (enemy.isBoss && ((!bot.Habits.KnowsTheirTricks && bot.KeepAwayFrom(enemy)) || bot.ThrowAt(enemy))) continue;
            if (IsAtHisBack(enemy)) bot.TurnTo(enemy);
            else if (HasTarget) bot.Hold(Key.Space, 0.5f, () => IsOver() || bot.SeesItComing());
            else bot.Approach(Threat ?? enemy, until: () => HasTarget || bot.SeesItComing());
        }
        if (enemy == null || enemy.IsDead()) bot.Note($"has killed {kind}");
        bot.HasBeatenBoss |= isBoss && GlobalConfig.IsSurvival;

        bool IsOver() => enemy == null || enemy.IsDead() || (GlobalConfig.IsStoryMode && Questing.IsDecided);
    }

    /// <summary>The damage of a weapon in a second; 0 for a gun without ammunition.</summary>
    public static float Strength(ItemVo item) =>
        Goods.AsWeapon(item) is { } weapon && (!weapon.isShootBullet || Goods.InBag(weapon.bulletMetaID) > 0)
            ? weapon.attackValue / weapon.coolDown
            : 0;

    /// <summary>An enemy that has to be killed first: one close to the hero while he follows another that is far away.</summary>
    private static ZombieObjectHolder? Interloper(ZombieObjectHolder enemy) => !enemy.isBoss && Distance(enemy) < 2 * ArmsLength ? null
        : Nearest(Enemies.Where(other => !other.isBoss && FloorsUp(other) == 0 && Distance(other) < ArmsLength));

    /// <summary>Whether an enemy is near enough to reach the hero in a moment.</summary>
    private static bool IsTooNear(ZombieObjectHolder enemy) =>
        Distance(enemy) < TooNear || (GlobalConfig.IsSurvival && Distance(enemy) < enemy.metaActorProperty.attackRange + ArmsLength);

    private static void TurnTo(this Bot bot, ZombieObjectHolder enemy) =>
        bot.Hold(Ahead(enemy) < 0 ? Key.A : Key.D, 0.5f, until: () => !IsOnFoot || !IsBehind(enemy));

    /// <summary>Whether an enemy is behind the hero, so that his blows would miss it.</summary>
    private static bool IsAtHisBack(ZombieObjectHolder enemy) =>
        IsBehind(enemy) && FloorsUp(enemy) == 0 && Distance(enemy) is > OnHisToes and < TooNear && Walking.DoorBefore(enemy) == null;

    private static bool IsBehind(ZombieObjectHolder enemy) =>
        enemy != null && Ahead(enemy) * Tools.Instance.GetPlayerObjectHolder()!.Facing.X < 0;

    /// <returns>Whether the weapon was changed.</returns>
    private static bool DrawBestWeapon(this Bot bot, int crowd, bool savesRounds)
    {
        var best = Bag.Where(item => Strength(item) > 0)
            .MaxBy(item => (IsMeant(item), Strength(item) * Victims(item), item == Survivor.WeaponInHand));
        if (best == Survivor.WeaponInHand) return false;

        bot.Note($"draws {best?.metaID ?? "his fists"}");
        if (best is { isWear: false }) bot.Wear(best);
        else bot.Press(best == null ? Key.Digit1 : weaponKeys[Array.IndexOf(Survivor.weaponList, best)]);
        return true;

        bool IsMeant(ItemVo item) => !bot.Habits.KeepsRounds || (Goods.AsWeapon(item) is { isShootBullet: true } gun
            ? !savesRounds || gun.attackValue * Goods.InBag(gun.bulletMetaID) > HarmKept
            : savesRounds || crowd > 1);
        int Victims(ItemVo weapon) => MetaWeaponInfo.Of(weapon.metaID)!.HitRange > 0 ? Math.Max(crowd, 1) : 1;
    }
}
