namespace KeepTheLamp;

/// <summary>
/// Prices of the story mode's weapons and clothes: to make them, give them stars and strengthen them, and what taking them apart gives
/// back.
/// </summary>
public sealed class StrengthenConfig : TableReader<StrengthenConfig>
{
    /// <summary>Row n is the step from level n to n + 1.</summary>
    public StrengthenInfo[] streng = [];
    /// <summary>One row for each quality.</summary>
    public AlevelInfo[] Alevel = [];
    public CompositeInfo[] composite = [];

    public void Initialize(string json) => Read("Strengthen", json);

    /// <summary>The next step of a piece that has been strengthened <paramref name="level"/> times.</summary>
    public StrengthenInfo GetRechargeStrengthenInfoByLevel(int level) =>
        MYCardMgr.Instance.HasYearCard ? GetOriginStrengthenInfoByLevel(level).WithYearCard() : GetOriginStrengthenInfoByLevel(level);

    public AlevelInfo GetRechargeAlevelInfoByLevel(int quality) =>
        MYCardMgr.Instance.HasYearCard ? GetOriginAlevelInfoByLevel(quality).WithYearCard() : GetOriginAlevelInfoByLevel(quality);

    public StrengthenInfo GetOriginStrengthenInfoByLevel(int level) => streng[level];

    public AlevelInfo GetOriginAlevelInfoByLevel(int quality) => Alevel[quality - 1];

    /// <summary>The price of a step for a kind of piece: clothes cost less gold than weapons.</summary>
    public StrengthenInfo PriceFor(BagItemType kind, StrengthenInfo step) => new()
    {
        Level = step.Level,
        MaterialCost = step.MaterialCost,
        GoldCost = GoldFor(kind, step.GoldCost),
    };

    /// <summary>The three materials and the gold that went into a weapon up to this level, at full price.</summary>
    public int[] GetBreakDownItemCounts(int level)
    {
        var spent = new int[4];
        foreach (var step in streng.AsSpan(0, level))
        {
            for (var i = 0; i < 3; i++) spent[i] += step.MaterialCost[i];
            spent[3] += step.GoldCost;
        }
        return spent;
    }

    /// <summary>The parts that went into making a piece and giving it its stars, at full price.</summary>
    public int GetCostCount(int quality, int star)
    {
        var row = GetOriginAlevelInfoByLevel(quality);
        var spent = 0;
        for (var i = 0; i <= star; i++) spent += row.CostOf(i);
        return spent;
    }

    /// <summary>The materials of a price as items, without those of which none are needed.</summary>
    public List<Pb.BagItem> Materials(BagItemType kind, IEnumerable<int> counts)
    {
        var ids = kind == BagItemType.Weapon ? GetWeaponIntensifyItem() : GetEquipIntensifyItem();
        return [.. ids.Zip(counts, (id, count) => new Pb.BagItem { Id = id, Count = count }).Where(item => item.Count > 0)];
    }

    /// <summary>What taking a piece apart gives back.</summary>
    public (List<Pb.BagItem> Items, int Gold) Refund(BagEquipBase piece)
    {
        var spent = GetBreakDownItemCounts(piece.intensify);
        var chips = new Pb.BagItem { Id = piece.ChipId, Count = Returned(GetCostCount(piece.Quality, piece.star)) };
        return ([chips, .. Materials(piece.Kind, spent[..^1].Select(Returned))], Returned(GoldFor(piece.Kind, spent[^1])));

        int Returned(int count) => Utile.RoundToInt(GetBreakDownFactor() * count);
    }

    public float GetBreakDownFactor() => composite[0].factor;

    public int[] GetWeaponIntensifyItem() => composite[0].A_materials;

    public int[] GetEquipIntensifyItem() => composite[0].E_materials;

    private int GoldFor(BagItemType kind, int gold) => kind == BagItemType.Equip ? Utile.RoundToInt(gold * composite[0].E_gold) : gold;
}
