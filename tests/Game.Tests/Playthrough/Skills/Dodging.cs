using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Avoids blows, and runs away from lost fights.</summary>
public static class Dodging
{
    private const int HardBlow = 18;

    /// <summary>After so many seconds the bot decides anew whether it is attentive.</summary>
    private const float AttentionSpan = 7;

    private const float OutOfTheBlast = 3, LeftBehind = 5;
    private const float Plodding = 1;

    /// <summary>The shares of an attack's animation between which the bot can avoid it.</summary>
    private const float Noticed = 0.15f, Fallen = 0.65f;

    private const float Margin = 0.3f, HalfABody = 0.5f;

    public static bool SeesItComing(this Bot bot) => bot.Striker() != null || bot.Gatherer() != null;

    /// <summary>
    /// The zombie that is about to strike the hero; null in a crowd, where avoiding one blow only gives the others time to bite.
    /// </summary>
    private static ZombieObjectHolder? Striker(this Bot bot)
    {
        if (bot.Habits.Alertness == 0) return null;
        var near = Enemies.Where(enemy => IsInReachOf(enemy, 2 * Margin)).ToList();
        var striker = near.Where(IsWindingUp).MaxBy(enemy => enemy.meta.attack);
        if (striker == null || striker.GetComponent<RitoPoliceBeatenProxy>() != null) return null;

        var isSeen = Time.Now % AttentionSpan < bot.Habits.Alertness * AttentionSpan
            || (bot.Habits.KnowsTheirTricks && striker.meta.attack >= HardBlow);
        return isSeen && 2 * striker.meta.attack > near.Sum(enemy => enemy.meta.attack) ? striker : null;
    }

    /// <summary>Avoids a blow by a step back, or past the zombie if that is shorter or a wall is near.</summary>
    /// <returns>Whether there was a blow to avoid.</returns>
    public static bool StepAside(this Bot bot)
    {
        if (bot.Striker() is not { } enemy) return bot.StepOutOfFire() || bot.SlipBehind() || bot.BreakOut();

        var back = enemy.Facing;
        var way = enemy.metaActorProperty.attackRange + Margin - Distance(enemy);
        var goesBack = way < Distance(enemy) + Margin && HasRoom(back, way);
        bot.Walk(goesBack ? back : -back, () => !IsWindingUp(enemy) || !IsInReachOf(enemy, Margin));
        bot.WaitUpTo(1, () => !IsWindingUp(enemy));
        return true;
    }

    public static bool IsGasFitter(ZombieObjectHolder enemy) => enemy.GetComponent<BoomerZombieBeatenProxy>() != null;

    /// <summary>Goes near enough to a gas fitter to make him explode, and runs away.</summary>
    /// <returns>Whether it was a gas fitter that can't be shot in time.</returns>
    public static bool Lure(this Bot bot, ZombieObjectHolder enemy)
    {
        if (!bot.Habits.KnowsTheirTricks || !IsGasFitter(enemy) || FloorsUp(enemy) != 0 || Walking.DoorBefore(enemy) != null) return false;
        if (Fighting.HasGunInHand && Distance(enemy) > OutOfTheBlast) return false;

        if (!IsSwelling()) bot.Approach(enemy, until: IsSwelling);
        if (!IsSwelling() || enemy == null) return true;
        var away = new Vector2(Ahead(enemy) > 0 ? -1 : 1, 0);
        bot.Walk(HasRoom(away, OutOfTheBlast - Distance(enemy)) ? away : -away, () => enemy == null || Distance(enemy) > OutOfTheBlast);
        bot.WaitUpTo(1, () => enemy == null || enemy.IsDead());
        return true;

        bool IsSwelling() => enemy == null || enemy.GetComponent<Animator>()!.StateName == "Attack";
    }

    /// <summary>Runs to the exit if the fight is lost.</summary>
    /// <exception cref="HeroFled">The hero has run away.</exception>
    public static void FleeIfLosing(this Bot bot)
    {
        if (Vitals.currentBlood >= bot.Habits.FleesBelow * Vitals.maxBlood || Eating.MealFor(Eating.Health) != null) return;
        if (bot.IsCornered && Scenes.Current != GlobalConfig.SCENE_STREET) return;
        if (Nearest(All<SceneExitSign>()) is not { } exit) return;

        bot.Note("runs for his life");
        (bot.IsCornered, bot.HasBeatenBoss) = (true, false);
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

    /// <returns>Whether the hero has run away meanwhile.</returns>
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

    /// <summary>Goes behind a boss whose long attack only works forwards.</summary>
    private static bool SlipBehind(this Bot bot)
    {
        if (bot.Gatherer() is not { } boss) return false;

        bot.Walk(-boss.Facing, () => !IsGathering(boss) || Ahead(boss) * boss.Facing.X > 1);
        return true;
    }

    private static ZombieObjectHolder? Gatherer(this Bot bot) =>
        bot.Habits.KnowsTheirTricks ? Enemies.FirstOrDefault(enemy => IsGathering(enemy) && IsInReachOf(enemy, HalfABody)) : null;

    /// <summary>Runs out of a crowd, so that only the quick zombies follow at first.</summary>
    private static bool BreakOut(this Bot bot)
    {
        var near = bot.Habits.KnowsTheirTricks ? Enemies.Where(enemy => IsInReachOf(enemy, Margin)).ToList() : [];
        var slow = near.Find(enemy => enemy.metaActorProperty.moveSpeed < Plodding && !enemy.isBoss);
        if (slow == null || near.TrueForAll(enemy => enemy.metaActorProperty.moveSpeed < Plodding)) return false;

        var away = HasRoom(slow.Facing, LeftBehind) ? slow.Facing : -slow.Facing;
        if (!HasRoom(away, LeftBehind)) return false;
        bot.Walk(away, () => slow == null || Distance(slow) > LeftBehind);
        return true;
    }

    private static bool IsGathering(ZombieObjectHolder enemy) =>
        enemy != null && enemy.GetComponent<Animator>()!.StateName == "Skill2Befroe";

    private static bool StepOutOfFire(this Bot bot)
    {
        if (bot.Habits.Alertness == 0 || FiresUnderfoot(Margin) is not [_, ..] fires) return false;

        var away = new Vector2(fires.Sum(Ahead) > 0 ? -1 : 1, 0);
        bot.Walk(HasRoom(away, OutOfTheBlast) ? away : -away, () => FiresUnderfoot(2 * Margin).Count == 0);
        return true;
    }

    private static List<MolotovFire> FiresUnderfoot(float margin) => All<MolotovFire>().FindAll(fire =>
        fire.hitActorTag == GlobalConfig.TAG_GOOD_GUY && FloorsUp(fire) == 0
        && Distance(fire) < fire.GetComponent<Collider>()!.Bounds.Size.X / 2 + HalfABody + margin);

    private static bool HasRoom(Vector2 side, float way) =>
        Tools.Instance.GetPlayerObjectHolder()!.FreeWay(side, way + 1) > way + HalfABody;

    private static void Walk(this Bot bot, Vector2 side, Func<bool> until) => bot.Hold(side.X < 0 ? Key.A : Key.D, 2, until);

    private static bool IsWindingUp(ZombieObjectHolder enemy) =>
        enemy != null && !enemy.isIgnoreAttackConfirm
        && enemy.GetComponent<Animator>() is { StateName: "Attack", Progress: > Noticed and < Fallen };

    private static bool IsInReachOf(ZombieObjectHolder enemy, float margin) =>
        FloorsUp(enemy) == 0 && -Ahead(enemy) * enemy.Facing.X is var ahead
        && ahead > -Margin && ahead < enemy.metaActorProperty.attackRange + margin;
}
