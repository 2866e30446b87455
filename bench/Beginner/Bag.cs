/*
 * Keeps a count for each item ID and looks up the rest, such as weight, in the item table at each
 * call.
 */
namespace KeepTheLamp.Bench.Beginner;

/// <summary>What is carried, or lies at home.</summary>
public sealed class Bag
{
    private readonly Dictionary<string, int> counts = [];

    /// <summary>
    /// Reads the live dictionary lazily, so a caller who adds new items while looping needs a copy
    /// first.
    /// </summary>
    public IEnumerable<MetaItem> Items => counts.Keys.Select(Row);

    public int Weight => counts.Sum(entry => Row(entry.Key).weight * entry.Value);

    public int Count(string id) => counts.GetValueOrDefault(id);

    public void Add(string id, int num) => counts[id] = Count(id) + num;

    public void Take(string id, int num = 1)
    {
        // No entry stays behind at zero: of 3, taking 2 leaves 1, while taking 3 or 5 removes the
        // key and with it the item from Items.
        if (Count(id) > num) counts[id] -= num;
        else counts.Remove(id);
    }

    public bool Covers(MetaCombineInfo[] cost) => cost.All(entry => Count(entry.metaID) >= entry.num);

    public void Pay(MetaCombineInfo[] cost)
    {
        foreach (var entry in cost) Take(entry.metaID, entry.num);
    }

    public void MoveAllTo(Bag other)
    {
        foreach (var (id, num) in counts) other.Add(id, num);
        counts.Clear();
    }

    private static MetaItem Row(string id) => MetaItemConfig.instance.GetMetaItemByID(id)!;
}
