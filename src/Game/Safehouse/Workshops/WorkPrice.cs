namespace KeepTheLamp;

/// <summary>What a piece of work at home takes. The table rows make it; the same one is shown and paid.</summary>
/// <param name="Seconds">Of the game's clock.</param>
public sealed record WorkPrice(IReadOnlyList<MetaCombineInfo> Items, int Seconds = 0, int Energy = 0, int Hunger = 0)
{
    /// <summary>A card makes all work lighter.</summary>
    public int EnergyTaken => PlayerProperty.EnergyCost(Energy);

    public MetaCombineInfo? FirstMissing => Items.FirstOrDefault(cost => Current.Player.GetOwnItemNumByMetaId(cost.metaID) < cost.num);

    public bool HasEnergy => Current.Vitals.currentEnergy >= EnergyTaken;

    public bool HasFood => Current.Vitals.currentHungry >= Hunger;

    /// <summary>What it would take out of the player's hand, off his back, or from what Old Wick has rebuilt.</summary>
    public IEnumerable<ItemVo> Treasures => Items.Where(cost => !MetaItemConfig.instance.IsItemCanOverlay(cost.metaID))
        .SelectMany(cost => PlayerVoHanlder.LeastMissed(cost.metaID, cost.num)).Where(item => item.isWear || item.reformLv > 0);

    public bool CanBePaid => FirstMissing == null && HasEnergy && HasFood;

    /// <summary>Rounded up. Multiplied as decimals, or 15 % of 100 would be 16.</summary>
    public static int Share(int amount, float factor) => (int)Math.Ceiling((decimal)factor * amount);

    public static MetaCombineInfo[] Share(IEnumerable<MetaCombineInfo> items, float factor) =>
        [.. items.Select(cost => new MetaCombineInfo { metaID = cost.metaID, num = Share(cost.num, factor) })];

    /// <summary>Out of the bag first, then out of the storage box. Prestige items are left to the server.</summary>
    public void Pay()
    {
        foreach (var cost in Items) PlayerVoHanlder.SubOwnItem(cost.metaID, cost.num);
        if (Hunger > 0) Current.Vitals.SubHungry(Hunger);
        if (Energy > 0) Current.Vitals.SubEnergy(Energy);
        if (Seconds > 0) Current.Run.date.AddSecond(Seconds);
    }
}
