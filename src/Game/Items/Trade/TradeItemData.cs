namespace KeepTheLamp;

/// <summary>Some pieces of an entry of the bag or of the trader's goods. The entry itself isn't changed until the trade is made.</summary>
public sealed class TradeItemData(ItemVo source, int count)
{
    public int num = count;

    /// <summary>The entry itself, so that of two similar weapons the offered one is taken.</summary>
    public ItemVo Source => source;

    public MetaItem meta => source.meta!;

    /// <summary>The trader's price for it.</summary>
    public int Price => meta.tradeValue * num;

    /// <summary>The value when the player offers it. Worn weapons are worth less.</summary>
    public int Worth => num * WorthOfOne(source);

    public static TradeItemData CloneFromItemVo(ItemVo vo) => new(vo, vo.num);

    public static int WorthOfOne(ItemVo item) => item.meta!.isHaveDurability
        ? (int)MathF.Ceiling((float)item.durability / item.meta.GetDurabilityByReformLv(item.reformLv) * item.meta.tradeValue)
        : item.meta.tradeValue;
}
