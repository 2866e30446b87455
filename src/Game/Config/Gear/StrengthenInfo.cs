namespace KeepTheLamp;

/// <summary>One step of strengthening.</summary>
public sealed class StrengthenInfo
{
    public short Level;
    /// <summary>How many of each material it costs, in the order of <see cref="CompositeInfo"/>.</summary>
    public int[] MaterialCost = [];
    public int GoldCost;

    public StrengthenInfo WithYearCard() => new()
    {
        Level = Level,
        MaterialCost = Array.ConvertAll(MaterialCost, YearCard.Reduce),
        GoldCost = YearCard.Reduce(GoldCost),
    };
}

/// <summary>Parts to make a piece of one quality, and to raise it star by star.</summary>
public sealed class AlevelInfo
{
    public short level;
    public short make;
    public short star_1;
    public short star_2;
    public short star_3;
    public short star_4;
    public short star_5;

    /// <param name="star">0 stands for making it; so does whatever lies beyond the fifth.</param>
    public int CostOf(int star) => star switch
    {
        1 => star_1,
        2 => star_2,
        3 => star_3,
        4 => star_4,
        5 => star_5,
        _ => make,
    };

    public AlevelInfo WithYearCard() => new()
    {
        level = level,
        make = (short)YearCard.Reduce(make),
        star_1 = (short)YearCard.Reduce(star_1),
        star_2 = (short)YearCard.Reduce(star_2),
        star_3 = (short)YearCard.Reduce(star_3),
        star_4 = (short)YearCard.Reduce(star_4),
        star_5 = (short)YearCard.Reduce(star_5),
    };
}

/// <summary>The materials of strengthening, and the share of them that taking a piece apart gives back.</summary>
public sealed class CompositeInfo
{
    public float factor;
    public int[] A_materials = [];
    public int[] E_materials = [];
    /// <summary>What a garment costs in gold, as a share of the price for a weapon.</summary>
    public float E_gold = 1;
}

internal static class YearCard
{
    public static int Reduce(int cost) => (int)MathF.Ceiling(cost * 0.7f);
}
