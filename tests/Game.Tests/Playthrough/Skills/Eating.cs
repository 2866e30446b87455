using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Uses food, drink and medicine from the bag, while the open bag stops the clock.</summary>
public static class Eating
{
    public const ITEM_EFFECT_TYPE Health = ITEM_EFFECT_TYPE.HEALTH;
    public const ITEM_EFFECT_TYPE Food = ITEM_EFFECT_TYPE.FOOD;
    public const ITEM_EFFECT_TYPE Stamina = ITEM_EFFECT_TYPE.STAMINA;

    /// <summary>The stamina at which the hero takes sweets or coffee. With less, his blows begin to miss.</summary>
    private const int WornOut = 10;

    private const int Starving = 50;
    private const float Mended = 0.7f;

    /// <returns>Whether there was anything to do.</returns>
    public static bool LookAfterHimself(this Bot bot) =>
        bot.Heal() || bot.Dress() || bot.Eat(ITEM_EFFECT_TYPE.ADD_ATTACK) || bot.KeepUpHisStrength();

    /// <returns>Whether the hero was hungry or tired, and had something for it.</returns>
    public static bool KeepUpHisStrength(this Bot bot) =>
        (Vitals.currentHungry < bot.Habits.EatsBelow * Vitals.maxHungry && bot.Eat(Food))
        || (Vitals.currentEnergy < WornOut && Fighting.Threat != null && bot.Eat(Stamina));

    /// <summary>Uses medicine. In a fight it is as much as possible at once, since each look into the bag costs time.</summary>
    /// <returns>Whether it was needed, and there was some.</returns>
    public static bool Heal(this Bot bot)
    {
        if (Vitals.currentBlood <= 0 || Vitals.currentBlood >= bot.Habits.HealsBelow * Vitals.maxBlood) return false;
        if (MealFor(Health) == null) return false;

        var enough = (Fighting.Threat != null ? Mended : bot.Habits.HealsBelow) * Vitals.maxBlood;
        bot.Press(Key.Tab);
        while (Vitals.currentBlood < enough && MealFor(Health) is { } cure && bot.Choose(cure, Key.E)) bot.Note($"eats {cure.metaID}");
        bot.AnswerDialogs();
        return true;
    }

    /// <returns>Whether the bag had something with this effect.</returns>
    public static bool Eat(this Bot bot, ITEM_EFFECT_TYPE need)
    {
        if (MealFor(need) is not { } meal) return false;

        bot.Note($"eats {meal.metaID}");
        bot.ChooseInBag(meal, Key.E);
        return true;
    }

    /// <summary>The best food in the bag. Raw or harmful food is used only when the hero is nearly starving.</summary>
    public static ItemVo? MealFor(ITEM_EFFECT_TYPE need) => Bag
        .Where(item => Gives(item, need) > 0 && Gives(item, ITEM_EFFECT_TYPE.SUB_HP) < Vitals.currentBlood)
        .Where(item => need != Food || !IsRaw(item) || Vitals.currentHungry < Starving)
        .MaxBy(item => (!IsRaw(item), Gives(item, need)));

    public static float Gives(ItemVo item, ITEM_EFFECT_TYPE need) =>
        item.meta!.isUseable ? item.meta.effect.Sum(effect => effect.type == need ? effect.value : Share(effect, need)) : 0;

    public static bool IsRaw(ItemVo item) => item.metaID is Goods.RawMeat or Goods.DryNoodles or Goods.Potato;

    /// <summary>The effect of all these items together.</summary>
    public static float Store(IEnumerable<ItemVo> items, ITEM_EFFECT_TYPE need) => items.Sum(item => item.num * Gives(item, need));

    public static float ReadyFood(IEnumerable<ItemVo> items) => Store(items.Where(item => !IsRaw(item)), Food);

    private static float Share(MetaItemEffect effect, ITEM_EFFECT_TYPE need) => effect.value / 100 * (effect.type, need) switch
    {
        (ITEM_EFFECT_TYPE.ADD_HP_PERCENTAGE, Health) => Vitals.maxBlood,
        (ITEM_EFFECT_TYPE.ADD_HUNGER_PERCENTAGE, Food) => Vitals.maxHungry,
        (ITEM_EFFECT_TYPE.ADD_ENENGY_PERCENTAGE, Stamina) => Vitals.maxEnergy,
        _ => 0,
    };
}
