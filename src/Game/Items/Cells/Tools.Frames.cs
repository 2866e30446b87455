namespace KeepTheLamp;

// The frame of an item's cell, which shows the item's quality.
public sealed partial class Tools
{
    private const int BestQuality = 5;

    /// <summary>The frame of a rebuilt weapon. After the second time, the better ones shine more.</summary>
    /// <param name="quality">From 1 to 5.</param>
    /// <returns>The frame; null for a weapon that was never rebuilt.</returns>
    public Picture? GetItemBgByQuality(int quality, int reformLv)
    {
        if (reformLv is not (1 or 2) || quality is < 1 or > BestQuality) return null;
        return Resources.Load<Picture>($"itemViewUI/ItemBg_{(reformLv == 2 && quality > 1 ? 1 : 0)}{quality}");
    }
}
