namespace KeepTheLamp;

/// <summary>The bare picture of an item or a skill, which tells about it when it is tapped.</summary>
public sealed class ItemDisplayIcon : Component
{
    public Image Icon;

    private string? mCurrentItemID;

    /// <param name="metaID">None hides it.</param>
    public void Refresh(string? metaID)
    {
        mCurrentItemID = metaID;
        SceneObject.SetActive(metaID != null);
        if (metaID != null) Icon.picture = ItemArt.Icon(metaID);
    }

    public void OnClickPopCanNotUseItemInfoDialog()
    {
        if (mCurrentItemID is { } id) QBDialogManger.Instance.Open<ItemInfoDialog>(dialog => dialog.OnShow(id, null));
    }
}
