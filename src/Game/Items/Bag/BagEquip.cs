namespace KeepTheLamp;

/// <summary>A garment in the bag of the story mode.</summary>
public sealed class BagEquip : BagEquipBase
{
    private const int WornStrength = 3;
    private const int BackPackStrength = 4;

    public readonly EquipmentInfo? config;

    public BagEquip(Pb.BagEquip data) : base(data)
    {
        config = EquipConfig.Instance.GetEquipmentInfoById(id);
        if (config == null)
        {
            Log.Error($"The table of equipment has no row {id}.");
            return;
        }

        (Slot, Quality, ChipId) = (config.Type, config.level, config.makeId);
        (IsMaxStar, IsMaxIntensify) = (star >= config.M_star, intensify >= config.M_intensify);
        var stars = Math.Min(config.M_star, star);
        var byStars = config.G_star * stars + 1;
        var byStrengthening = config.G_up * Math.Min(config.M_intensify, intensify) + 1;
        attack = Utile.RoundToInt(byStars * (byStrengthening * config.ATK));
        hp = Utile.RoundToInt(byStars * (byStrengthening * config.HP));
        def = Utile.RoundToInt((config.Type == EquipType.Clothes ? 1 : byStars) * (byStrengthening * config.DEF));
        ERA = config.ReductionWith(stars);
        lastring = config.END;
        var rating = GSConfig.Instance.GetGSInfoById(config.Type == EquipType.BackPack ? BackPackStrength : WornStrength);
        fight = rating?.Rate(config.level, intensify, star) ?? 0;
    }

    public override BagItemType Kind => BagItemType.Equip;
}
