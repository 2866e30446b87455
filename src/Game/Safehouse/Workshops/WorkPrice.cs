namespace KeepTheLamp;

/// <summary>The price of a piece of work at home. The rows of the tables give it, and the same price is shown and paid.</summary>
/// <param name="Seconds">The time in seconds of the game clock.</param>
public sealed record WorkPrice(IReadOnlyList<MetaCombineInfo> Items, int Seconds = 0, int Energy = 0, int Hunger = 0)
{
    /// <summary>The stamina that is really taken. A pass makes all work cheaper.</summary>
    public int EnergyTaken => PlayerProperty.EnergyCost(Energy);

    public MetaCombineInfo? FirstMissing => Items.FirstOrDefault(cost => Current.Player.GetOwnItemNumByMetaId(cost.metaID) < cost.num);

    public bool HasEnergy => Current.Vitals.currentEnergy >= EnergyTaken;

    public bool HasFood => Current.Vitals.currentHungry >= Hunger;

    /// <summary>
    /// The weapons and clothes that the price would take although they are worn or rebuilt. The player is asked before that.
    /// </summary>
    public IEnumerable<ItemVo> Treasures => Items.Where(cost => !MetaItemConfig.instance.IsItemCanOverlay(cost.metaID))
        .SelectMany(cost => PlayerVoHanlder.LeastMissed(cost.metaID, cost.num)).Where(item => item.isWear || item.reformLv > 0);

    public bool CanBePaid => FirstMissing == null && HasEnergy && HasFood;

    /// <summary>A share of an amount, rounded up. Worked out with decimals, since floats would make 16 of 15 % of 100.</summary>
    public static int Share(int amount, float factor) => (int)Math.Ceiling((decimal)factor * amount);

    public static MetaCombineInfo[] Share(IEnumerable<MetaCombineInfo> items, float factor) =>
        [.. items.Select(cost => new MetaCombineInfo { metaID = cost.metaID, num = Share(cost.num, factor) })];

    /// <summary>Takes the price from the bag first, then from the storage box. The server takes the prestige items.</summary>
    public void Pay()
    {
        foreach (var cost in Items) PlayerVoHanlder.SubOwnItem(cost.metaID, cost.num);
        if (Hunger > 0) Current.Vitals.SubHungry(Hunger);
        if (Energy > 0) Current.Vitals.SubEnergy(Energy);
        if (Seconds > 0) Current.Run.date.AddSecond(Seconds);
    }
}
