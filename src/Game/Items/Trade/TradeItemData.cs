namespace KeepTheLamp;

/// <summary>So many pieces of one entry of the bag, or of a trader's goods. The entry itself is untouched until the deal.</summary>
public sealed class TradeItemData(ItemVo source, int count)
{
    public int num = count;

    /// <summary>Of two weapons that look alike, the deal takes the one that was offered.</summary>
    public ItemVo Source => source;

    public MetaItem meta => source.meta!;

    /// <summary>What the trader asks for it.</summary>
    public int Price => meta.tradeValue * num;

    /// <summary>What it is worth in the player's hands, where weapons wear out.</summary>
    public int Worth => num * WorthOfOne(source);

    public static TradeItemData CloneFromItemVo(ItemVo vo) => new(vo, vo.num);

    public static int WorthOfOne(ItemVo item) => item.meta!.isHaveDurability
        ? (int)MathF.Ceiling((float)item.durability / item.meta.GetDurabilityByReformLv(item.reformLv) * item.meta.tradeValue)
        : item.meta.tradeValue;
}
