namespace KeepTheLamp;

/// <summary>Lists what the hero carries to the cannons, one kind above the other.</summary>
public sealed class PlayerPickUpItemInfo : Component
{
    private const float RowHeight = 38;

    public SceneObject content;
    public ObjectTemplate itemPrefab;

    private readonly List<PickUpItemView> itemList = [];

    protected override void OnActive() => Listen(DelegateMgr.Instance.onUpdatePickUpItem, OnUpdate);

    private void OnUpdate()
    {
        var night = DFGameMgr.Instance;
        foreach (var gone in itemList.FindAll(row => night.GetPickUpItemIndex(row.metaId) < 0))
        {
            itemList.Remove(gone);
            gone.FadeOut();
        }
        foreach (var (line, slot) in night.pickUpList.Where(slot => slot.metaID != "").Index())
        {
            var row = itemList.Find(shown => shown.metaId == slot.metaID);
            if (row == null) row = AddRow();
            row.SetData(slot);
            row.DoMoveUp(line * RowHeight);
        }
    }

    private PickUpItemView AddRow()
    {
        var row = itemPrefab.Copy(content).GetComponent<PickUpItemView>()!;
        row.FadeIn();
        itemList.Add(row);
        return row;
    }
}
