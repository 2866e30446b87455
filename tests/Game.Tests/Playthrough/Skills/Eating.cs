using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Eats, drinks and bandages from the bag, while that holds the clock.</summary>
public static class Eating
{
    public const ITEM_EFFECT_TYPE Health = ITEM_EFFECT_TYPE.RECKSKD_XSFIXXX;
    public const ITEM_EFFECT_TYPE Food = ITEM_EFFECT_TYPE.RECLDL_XLVJHHH;
    public const ITEM_EFFECT_TYPE Stamina = ITEM_EFFECT_TYPE.REFDKF_DFKLDEEE;

    /// <returns>Whether there was anything to do.</returns>
    public static bool LookAfterHimself(this Bot bot) => bot.Heal() || bot.Dress()
        || (Vitals.currentHungry < Vitals.maxHungry / 2 && bot.Eat(Food))
        || (Vitals.currentEnergy < Vitals.maxEnergy / 3 && bot.Eat(Stamina));

    /// <returns>Whether he needed it, and had something.</returns>
    public static bool Heal(this Bot bot) => Vitals.currentBlood > 0 && Vitals.currentBlood < Vitals.maxBlood / 2 && bot.Eat(Health);

    /// <returns>Whether the bag had something that gives this.</returns>
    public static bool Eat(this Bot bot, ITEM_EFFECT_TYPE need)
    {
        if (MealFor(need) is not { } meal) return false;

        bot.Note($"eats {meal.metaID}");
        bot.ChooseInBag(meal, Key.E);
        return true;
    }

    public static ItemVo? MealFor(ITEM_EFFECT_TYPE need) => Bag.Where(item => Gives(item, need) > 0).MaxBy(item => Gives(item, need));

    public static float Gives(ItemVo item, ITEM_EFFECT_TYPE need) =>
        item.meta!.isUseable ? item.meta.effect.Where(effect => effect.type == need).Sum(effect => effect.value) : 0;
}
