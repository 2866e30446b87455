namespace KeepTheLamp;

/// <summary>What the hero has picked up so far in this fight.</summary>
public sealed class ObtainItemUI : BaseUI
{
    public RewardCells items;
    public SceneObject emptyNote;

    protected override void OnActive()
    {
        base.OnActive();
        items.Clear();
        foreach (var found in ItemMgr.Instance.GetCombatItemList().Values) items.AddItem(found.id, found.count);
        emptyNote.SetActive(items.Count == 0);
    }
}
