namespace KeepTheLamp;

/// <summary>One list of what can be found: every batch gives exactly one of its rows.</summary>
public sealed class MetaItemDropInfo
{
    private Batch[] batches = [];

    public string key = "";
    public MetaItemDropBatch[] dropInfo = [];

    public void Initialize() => batches =
        [.. dropInfo.GroupBy(row => row.batch).Select(rows => new Batch([.. rows], rows.Sum(row => row.weight)))];

    /// <summary>Items that stack come out as one entry with the sum, all others one by one.</summary>
    public List<MetaCombineInfo> Roll()
    {
        var found = new List<MetaCombineInfo>();
        foreach (var batch in batches)
        {
            if (WeightedPick.FromZero(batch.Rows, batch.TotalWeight, row => row.weight) is { } pick)
                EntryFor(pick.itemID, found).num += pick.num;
        }
        return found;
    }

    private static MetaCombineInfo EntryFor(string metaID, List<MetaCombineInfo> found)
    {
        var entry = MetaItemConfig.instance.IsItemCanOverlay(metaID) ? found.Find(item => item.metaID == metaID) : null;
        if (entry != null) return entry;

        entry = new MetaCombineInfo { metaID = metaID };
        found.Add(entry);
        return entry;
    }

    private sealed record Batch(MetaItemDropBatch[] Rows, int TotalWeight);
}

/// <summary>One candidate of a batch.</summary>
public sealed class MetaItemDropBatch
{
    public int batch;
    public string itemID = "";
    public int num;
    public int weight;
}
