namespace KeepTheLamp;

// The game takes weapons of any level as materials.
public sealed partial class PlayerVo
{
    /// <summary>How many of an item the player owns at one level. Stacked items are counted at any level.</summary>
    public int GetOwnItemNumByReformLv(string metaId, int reformLv) => MetaItemConfig.instance.IsItemCanOverlay(metaId)
        ? GetOwnItemNumByMetaId(metaId)
        : PlayerVoHanlder.GetItemOwnList(metaId, reformLv).Length;
}
