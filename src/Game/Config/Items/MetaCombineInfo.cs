namespace KeepTheLamp;

/// <summary>So many of one item: the entry of every cost, gain, box and trade list.</summary>
public sealed class MetaCombineInfo
{
    public string metaID = "";
    public int num;
    public short reformLv;

    public ItemVo ToItemVo()
    {
        var item = ItemVo.GetNewOne(metaID, reformLv);
        item.num = num;
        return item;
    }
}
