using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Gets out of the way of a blow, or of the whole fight.</summary>
public static class Dodging
{
    /// <summary>A lighter blow is not worth the steps.</summary>
    private const int HardBlow = 16;

    /// <summary>Shares of the attack's clip: he needs a moment to see it coming, and later it has fallen.</summary>
    private const float Noticed = 0.15f, Fallen = 0.65f;

    private const float Margin = 0.3f;

    /// <summary>The one who is winding up for a hard blow at him.</summary>
    public static ZombieObjectHolder? Striker(this Bot bot) => !bot.Habits.StepsAside ? null
        : Nearest(Enemies.Where(enemy => IsWindingUp(enemy) && enemy.meta.attack >= HardBlow && IsInReachOf(enemy, 2 * Margin)));

    /// <summary>Back, or past him where that is shorter or the wall is near.</summary>
    /// <returns>Whether he had to.</returns>
    public static bool StepAside(this Bot bot)
    {
        if (bot.Striker() is not { } enemy) return false;

        var back = enemy.Facing;
        var way = enemy.metaActorProperty.attackRange + Margin - Distance(enemy);
        var goesBack = way < Distance(enemy) + Margin && Tools.Instance.GetPlayerObjectHolder()!.FreeWay(back, way + 1) > way + 0.5f;
        bot.Hold(goesBack == back.X < 0 ? Key.A : Key.D, 1, () => !IsWindingUp(enemy) || !IsInReachOf(enemy, Margin));
        bot.WaitUpTo(1, () => !IsWindingUp(enemy));
        return true;
    }

    /// <summary>Without a blow, to the exit.</summary>
    /// <exception cref="HeroFled">When he had to.</exception>
    public static void FleeIfLosing(this Bot bot)
    {
        if (bot.IsCornered || Vitals.currentBlood >= bot.Habits.FleesBelow * Vitals.maxBlood) return;
        if (Nearest(All<SceneExitSign>()) is not { } exit) return;

        bot.Note("runs for his life");
        bot.IsCornered = true;
        while (!IsOnMap)
        {
            if (bot.AnswerDialogs()) continue;
            if (exit == null) bot.Wait();
            else if (Walking.IsAt(exit)) bot.Click(exit, until: () => IsOnMap);
            else bot.Approach(exit, until: () => false);
        }
        bot.Wait();
        throw new HeroFled();
    }

    /// <returns>Whether he has run away from it.</returns>
    public static bool HasFled(Action errand)
    {
        try
        {
            errand();
            return false;
        }
        catch (HeroFled)
        {
            return true;
        }
    }

    private static bool IsWindingUp(ZombieObjectHolder enemy) =>
        enemy != null && !enemy.isIgnoreAttackConfirm
        && enemy.GetComponent<Animator>() is { StateName: "Attack", Progress: > Noticed and < Fallen };

    private static bool IsInReachOf(ZombieObjectHolder enemy, float margin) =>
        FloorsUp(enemy) == 0 && -Ahead(enemy) * enemy.Facing.X is var ahead
        && ahead > -Margin && ahead < enemy.metaActorProperty.attackRange + margin;
}
