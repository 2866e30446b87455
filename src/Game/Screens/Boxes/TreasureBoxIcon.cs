namespace KeepTheLamp;

/// <summary>The icon of a thing from a reward box. A tap explains it.</summary>
public sealed class TreasureBoxIcon : Component
{
    public Image icon;
    public Text numTF;

    private string shownID = "";

    public void Refresh(string metaID, int num)
    {
        shownID = metaID;
        icon.picture = ItemArt.Icon(metaID);
        numTF.text = $"x{num}";
    }

    public void OnClickItemIcon() => QBDialogManger.Instance.Open<ItemInfoDialog>(dialog => dialog.OnShow(shownID, null));
}
