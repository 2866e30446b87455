namespace KeepTheLamp;

/// <summary>The supplies that the hero carries to the cannons: at most two kinds, the newer one first.</summary>
public sealed class Armfuls
{
    /// <summary>The two slots. An empty one never comes before a full one.</summary>
    public DFPickUpItemData[] Slots { get; } = [new(), new()];

    public bool IsEmpty => Slots[0].metaID == "";

    /// <returns>The slot; below 0 if the hero doesn't carry it.</returns>
    public int IndexOf(string metaID) => Array.FindIndex(Slots, slot => slot.metaID == metaID);

    /// <summary>Adds supplies. A third kind replaces the oldest.</summary>
    public void Add(string metaID, int count, int most)
    {
        var slot = SlotFor(metaID);
        (slot.metaID, slot.count, slot.maxValue) = (metaID, Math.Min(slot.count + count, most), most);
    }

    /// <returns>Whether the hero carried any of it.</returns>
    public bool Remove(string metaID, int count)
    {
        if (IndexOf(metaID) is not (>= 0 and var index)) return false;

        Slots[index].count -= count;
        if (Slots[index].count <= 0) Slots[index].Clear();
        if (IsEmpty) Move(from: Slots[1], to: Slots[0]);
        return true;
    }

    public void Clear()
    {
        foreach (var slot in Slots) slot.Clear();
    }

    private DFPickUpItemData SlotFor(string metaID)
    {
        if (IndexOf(metaID) is >= 0 and var index) return Slots[index];

        Move(from: Slots[0], to: Slots[1]);
        return Slots[0];
    }

    private static void Move(DFPickUpItemData from, DFPickUpItemData to)
    {
        to.CopyData(from);
        from.Clear();
    }
}
