namespace KeepTheLamp;

/// <summary>A garment in the bag of the story mode.</summary>
public sealed class BagEquip : BagEquipBase
{
    // The rows of the table by which a garment's part of the hero's power is worked out
    private const int WornPowerRow = 3;
    private const int BackPackPowerRow = 4;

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
        // G_... is what each star or strengthening adds, M_... the last one that counts.
        (IsMaxStar, IsMaxIntensify) = (star >= config.M_star, intensify >= config.M_intensify);
        var stars = Math.Min(config.M_star, star);
        var byStars = config.G_star * stars + 1;
        var byStrengthening = config.G_up * Math.Min(config.M_intensify, intensify) + 1;
        attack = Utile.RoundToInt(byStars * (byStrengthening * config.ATK));
        hp = Utile.RoundToInt(byStars * (byStrengthening * config.HP));
        def = Utile.RoundToInt((config.Type == EquipType.Clothes ? 1 : byStars) * (byStrengthening * config.DEF));
        ERA = config.ReductionWith(stars);
        lastring = config.END;
        var rating = GSConfig.Instance.GetGSInfoById(config.Type == EquipType.BackPack ? BackPackPowerRow : WornPowerRow);
        fight = rating?.Rate(config.level, intensify, star) ?? 0;
    }

    public override BagItemType Kind => BagItemType.Equip;
}
