namespace KeepTheLamp;

/// <summary>
/// Lets the time pass in buildings, two minutes in each second. The hero gets tired and hungry, and without food he loses health.
/// </summary>
public sealed class GameSceneTickLogic : Component
{
    /// <summary>Rows of the table "Redesign".</summary>
    private enum Row
    {
        CalmAtHome = 5, CalmFirstDays = 6, Energy = 16, Hunger = 17, Starving = 18,
        LateEnergy = 26, LateHunger = 27, LateStarving = 28, CalmAtHomeUntil = 29,
    }

    private int ticksToEnergyLoss;
    private int ticksToHunger;
    private int ticksToBloodLoss;

    private static MetaDifficultyInfo Difficulty => MetaDifficultyConfig.instance.CurDiffInfo;

    protected override void OnStart()
    {
        ticksToEnergyLoss = Of(Row.Energy).time;
        ticksToHunger = Of(Row.Hunger).time;
        ticksToBloodLoss = Of(Row.Starving).time;
        Repeat(firstAfter: 1, every: 1, Tick);
    }

    private static RedesignValueInfo Of(Row row) => RedesignConfig.Instance.GetRedesignValueInfoById((int)row)!;

    private static int RoundUp(float value) => (int)MathF.Ceiling(value);

    /// <summary>How much of a value is lost at once. Late in a run it is more.</summary>
    private static int Loss(float usual, Row late, int day) => RoundUp((day >= Of(late).time ? 1 + Of(late).value : 1) * usual);

    /// <summary>The factor for the time between two losses.</summary>
    private static float Calm(int day)
    {
        var isAtHome = Current.Map.IsInSafeHouse;
        var calm = isAtHome && day < Of(Row.CalmAtHomeUntil).time ? 1 + Of(Row.CalmAtHome).value : 1;
        return Tools.Instance.IsInGlobalBuff() ? calm + Of(Row.CalmFirstDays).value : calm;
    }

    private static void Starve(int day)
    {
        // With enough food for the next loss, he doesn't starve.
        if (Current.Vitals.currentHungry >= RoundUp(Of(Row.Hunger).value * Difficulty.Actor_Hunger_building)) return;
        Current.Vitals.SubBlood(
            Loss((Of(Row.Starving).value - Current.Vitals.currentHungry) * Difficulty.Actor_HP_building, Row.LateStarving, day));
        if (Current.Vitals.currentBlood < 1) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED);
    }

    private void Tick()
    {
        if (!GlobalConfig.IsSurvival || Current.Vitals.currentBlood <= 0) return;
        var date = Current.Run.date;
        var day = date.day;
        date.AddSecond(GlobalConfig.IN_GAME_EACH_SECOND_ADD_GAME_TIME_NUM);

        if (--ticksToEnergyLoss < 1)
        {
            ticksToEnergyLoss = RoundUp(Calm(day) * Of(Row.Energy).time);
            Current.Vitals.SubEnergy(Loss(Of(Row.Energy).value * Difficulty.Actor_Stamina_building, Row.LateEnergy, day));
        }
        if (--ticksToHunger < 1)
        {
            ticksToHunger = RoundUp(Calm(day) * Of(Row.Hunger).time);
            Current.Vitals.SubHungry(Loss(Of(Row.Hunger).value * Difficulty.Actor_Hunger_building, Row.LateHunger, day));
        }
        if (--ticksToBloodLoss < 1)
        {
            ticksToBloodLoss = Of(Row.Starving).time;
            Starve(day);
        }
    }
}
