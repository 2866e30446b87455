/*
 * Holds blood, food, stamina and the game clock of one life. Life, Household and Fight pass time
 * through Work, StepOnTheMap, SpendIndoors and Sleep, which move the clock and charge the bars
 * together. EatAndMend then refills food and blood from whichever bag it is given. Once blood is 0
 * the survivor is dead, and the loops here and in Life stop.
 */
namespace KeepTheLamp.Bench.Beginner;

/// <summary>The three bars, the clock, and what time and walking do to them.</summary>
public sealed class Survivor
{
    private const int MostFood = 300;
    private const int MostStamina = 300;
    private const int SecondsOfADay = 24 * 3600;
    /// <summary>
    /// A full game day thus takes 720 seconds indoors.
    /// </summary>
    private const int GameSecondsPerSecond = 120;
    private const int StepCost = 5;
    private const int SaysHungryBelow = 90;
    private const int EatsTo = 240;

    private readonly int mostBlood = 200 + GameVariable.PlayerInitUpBlood;
    /// <summary>
    /// Never reset, so time towards the next loss carries over from one visit to the next.
    /// </summary>
    private int secondsIndoors;

    public Survivor() => (Blood, Food, Stamina) = (mostBlood, MostFood, MostStamina);

    public int Blood { get; private set; }

    public int Food { get; private set; }

    public int Stamina { get; private set; }

    public int GameSeconds { get; private set; } = 6 * 3600;

    public int Day => GameSeconds / SecondsOfADay;

    public bool IsAlive => Blood > 0;

    public float BloodShare => Blood / (float)mostBlood;

    public bool CanGoOn => BloodShare > 0.35f && Stamina > 40 && Food > 20;

    /// <summary>When the hero first said so.</summary>
    public int? FirstHungryAt { get; private set; }

    public void Hurt(int blood) => Blood = Math.Max(0, Blood - blood);

    public void Work(int gameSeconds, int food, int stamina)
    {
        GameSeconds += gameSeconds;
        Food = Math.Max(0, Food - food);
        Stamina = Math.Max(0, Stamina - stamina);
    }

    public void StepOnTheMap()
    {
        // Missing food is paid in blood: with 2 left, a step costs 3 blood. This must come before
        // Work, which takes that food away.
        if (Food < StepCost) Hurt(StepCost - Food);
        Work(1800, StepCost, StepCost);
    }

    /// <summary>Real seconds in a building.</summary>
    public void SpendIndoors(float seconds)
    {
        // A started second counts in full: 2.3 seconds run three rounds, 0 runs none.
        for (var i = 0; i < seconds && IsAlive; i++)
        {
            GameSeconds += GameSecondsPerSecond;
            secondsIndoors++;
            // Early on, stamina and food drop less often: a value of 0.5 stretches 30 seconds to
            // 45. The interval for hunger wounds is not stretched.
            var slower = Day < Row(6).time ? 1 + Row(6).value : 1;
            if (IsDue(Row(16).time * slower)) Stamina = Math.Max(0, Stamina - Loss(16, late: 26));
            if (IsDue(Row(17).time * slower)) Food = Math.Max(0, Food - Loss(17, late: 27));
            if (IsDue(Row(18).time) && Food < Row(17).value) Hurt(Loss(18, late: 28) - Food);
        }
    }

    public void Sleep(MetaWorkshopSleepInfo bed)
    {
        // Night hunger is charged in one go and costs no blood, even if food reaches 0.
        Work(bed.timeCost, bed.hungryCost, 0);
        Blood = Math.Min(mostBlood, Blood + mostBlood * bed.gainBloodPercent / 100);
        Stamina = Math.Min(MostStamina, Stamina + MostStamina * bed.gainEnergyPercent / 100);
    }

    public void EatAndMend(Bag from, float mendBelow = 0.5f)
    {
        // Eating starts below 90 but goes on to 240, so meals come seldom and large. The first
        // hunger is noted even if there is nothing to eat.
        if (Food < SaysHungryBelow)
        {
            FirstHungryAt ??= GameSeconds;
            while (Food < EatsTo && Best(from, GainOfFood) is { } meal) Use(from, meal);
        }
        while (IsAlive && BloodShare < mendBelow && Best(from, GainOfBlood) is { } bandage) Use(from, bandage);
    }

    /// <summary>
    /// Adds points and a share of the full bar: 10 points and 10 percent give 40. Household also
    /// uses this to choose its crop.
    /// </summary>
    public int GainOfFood(MetaItem item) =>
        Sum(item, ITEM_EFFECT_TYPE.RECLDL_XLVJHHH) + MostFood * Sum(item, ITEM_EFFECT_TYPE.ADD_HUNGER_PERCENTAGE) / 100;

    // Raw meat waits for the kitchen.
    private MetaItem? Best(Bag from, Func<MetaItem, int> gainOf) => from.Items
        .Where(item => item.type == MetaItem.ITEM_TYPE.FOOD && gainOf(item) > 0 && GainOfBlood(item) >= 0)
        .MaxBy(gainOf);

    /// <summary>
    /// The net effect, below 0 for food that harms; Best passes over such items.
    /// </summary>
    private int GainOfBlood(MetaItem item) =>
        Sum(item, ITEM_EFFECT_TYPE.RECKSKD_XSFIXXX) - Sum(item, ITEM_EFFECT_TYPE.SUB_HP) + mostBlood * Sum(item, ITEM_EFFECT_TYPE.ADD_HP_PERCENTAGE) / 100;

    private void Use(Bag from, MetaItem item)
    {
        from.Take(item.ID);
        Blood = Math.Clamp(Blood + GainOfBlood(item), 0, mostBlood);
        Food = Math.Min(MostFood, Food + GainOfFood(item));
        Stamina = Math.Min(MostStamina, Stamina + Sum(item, ITEM_EFFECT_TYPE.REFDKF_DFKLDEEE) + MostStamina * Sum(item, ITEM_EFFECT_TYPE.ADD_ENENGY_PERCENTAGE) / 100);
    }

    /// <summary>
    /// An effect the item lacks counts as 0, and fractions of the total are cut off.
    /// </summary>
    private static int Sum(MetaItem item, ITEM_EFFECT_TYPE type) => (int)item.effect.Where(effect => effect.type == type).Sum(effect => effect.value);

    /// <summary>
    /// Rounds up to whole seconds, so 7.5 falls due at every eighth. The interval must be above 0,
    /// or the remainder throws.
    /// </summary>
    private bool IsDue(float every) => secondsIndoors % (int)MathF.Ceiling(every) == 0;

    /// <summary>
    /// From the late row's day on, the loss grows by its share: 2 with 0.3 more is 2.6, rounded up
    /// to 3.
    /// </summary>
    private int Loss(int row, int late) => (int)MathF.Ceiling(Row(row).value * (Day >= Row(late).time ? 1 + Row(late).value : 1));

    private static RedesignValueInfo Row(int id) => RedesignConfig.Instance.GetRedesignValueInfoById(id)!;
}
