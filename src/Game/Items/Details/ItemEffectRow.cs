namespace KeepTheLamp;

/// <summary>Shows the effects of eating or wearing an item of the survival game, each as a symbol and a number.</summary>
public sealed class ItemEffectRow : Component
{
    /// <summary>The symbols of the effects. The key of each text is "ItemEffect_" and the number of the effect.</summary>
    private static readonly Dictionary<ITEM_EFFECT_TYPE, string> symbols = new()
    {
        [ITEM_EFFECT_TYPE.HEALTH] = "drop",
        [ITEM_EFFECT_TYPE.FOOD] = "food",
        [ITEM_EFFECT_TYPE.STAMINA] = "bolt",
        [ITEM_EFFECT_TYPE.MOST_HEALTH] = "drop",
        [ITEM_EFFECT_TYPE.MOST_FOOD] = "food",
        [ITEM_EFFECT_TYPE.MOST_STAMINA] = "bolt",
        [ITEM_EFFECT_TYPE.MOST_WEIGHT] = "bag",
        [ITEM_EFFECT_TYPE.ADD_ATTACK] = "fist",
        [ITEM_EFFECT_TYPE.SUB_HP] = "drop",
        [ITEM_EFFECT_TYPE.ADD_SPEED] = "boot",
        [ITEM_EFFECT_TYPE.ADD_ENENGY_PERCENTAGE] = "bolt",
        [ITEM_EFFECT_TYPE.ADD_HP_PERCENTAGE] = "drop",
        [ITEM_EFFECT_TYPE.ADD_HUNGER_PERCENTAGE] = "food",
    };

    /// <summary>Whether only symbols and numbers are shown, without texts.</summary>
    public bool isShort;

    /// <summary>Shows the effects of an item. Without any, the row is hidden.</summary>
    public void Show(MetaItem? item) => Show(Array.FindAll(item?.effect ?? [], effect => symbols.ContainsKey(effect.type)));

    /// <summary>Shows only the attack of a weapon.</summary>
    public void ShowAttack(float attack) => Show([new MetaItemEffect { type = ITEM_EFFECT_TYPE.ADD_ATTACK, value = attack }]);

    private void Show(MetaItemEffect[] effects)
    {
        SceneObject.SetActive(effects.Length > 0);
        foreach (var (index, place) in SceneObject.Children.Index())
        {
            place.SetActive(index < effects.Length);
            if (index >= effects.Length) continue;

            place.GetComponentBelow<Image>(inactiveToo: true)!.picture = ItemArt.At("Img/Symbol/" + symbols[effects[index].type]);
            place.GetComponentBelow<Text>(inactiveToo: true)!.text = Describe(effects[index]);
        }
    }

    private static string AmountOf(MetaItemEffect effect) => effect.type switch
    {
        ITEM_EFFECT_TYPE.FOOD => Signed(PlayerVoHanlder.FoodOf(effect.value)),
        ITEM_EFFECT_TYPE.MOST_WEIGHT => "+" + WeightText.Of((int)effect.value),
        ITEM_EFFECT_TYPE.SUB_HP => Signed(-Math.Abs(effect.value)),
        ITEM_EFFECT_TYPE.ADD_SPEED or ITEM_EFFECT_TYPE.ADD_ENENGY_PERCENTAGE or ITEM_EFFECT_TYPE.ADD_HP_PERCENTAGE
            or ITEM_EFFECT_TYPE.ADD_HUNGER_PERCENTAGE => Signed(effect.value) + "%",
        _ => Signed(effect.value),
    };

    private static string Signed(float value) => Invariant($"{value:+0.##;-0.##}");

    private string Describe(MetaItemEffect effect) => isShort
        ? AmountOf(effect)
        : string.Format(QuillBoxFacade.I18N.GetText(Invariant($"ItemEffect_{(int)effect.type}")), AmountOf(effect));
}
