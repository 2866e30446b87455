namespace KeepTheLamp;

/// <summary>What rebuilding makes of a weapon of the survival game.</summary>
public sealed partial class ReformDataMgr : Singleton<ReformDataMgr>
{
    /// <summary>Of any item: a weapon gets a new name each time it is rebuilt.</summary>
    public string GetItemNameByReformLv(string metaID, int reformLv) =>
        ReformConfig.Instance.GetArmReformInfoByMetaId(metaID)?.name.ElementAtOrDefault(reformLv - 1)
        ?? QuillBoxFacade.I18N.GetText(metaID + "_Name");
}
