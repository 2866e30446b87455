namespace KeepTheLamp;

/// <summary>The picture of an item or a skill without a frame. A tap opens its description.</summary>
public sealed class ItemDisplayIcon : Component
{
    public Image Icon;

    private string? shownID;

    /// <param name="metaID">The item or skill; null hides the picture.</param>
    public void Refresh(string? metaID)
    {
        shownID = metaID;
        SceneObject.SetActive(metaID != null);
        if (metaID != null) Icon.picture = ItemArt.Icon(metaID);
    }

    public void OnClickPopCanNotUseItemInfoDialog()
    {
        if (shownID is { } id) QBDialogManger.Instance.Open<ItemInfoDialog>(dialog => dialog.OnShow(id, null));
    }
}
