namespace KeepTheLamp;

/// <summary>An item and a number: one entry of a price, a reward, a box or a trader's list.</summary>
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
