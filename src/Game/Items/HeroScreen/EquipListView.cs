namespace KeepTheLamp;

/// <summary>What could take the place of the thing in a slot.</summary>
public sealed class EquipListView : Component
{
    public ScrollView list;
    public ObjectTemplate cellPrefab;

    /// <summary>What it covers while it is open.</summary>
    public SceneObject sibling;

    public void SetEquipType(int id, EquipType equipType)
    {
        sibling.SetActive(false);
        SceneObject.SetActive(true);
        list.content.SceneObject.DestroyChildren();
        foreach (var candidate in BagMgr.Instance.GetItemListByEquipType(equipType, id))
            cellPrefab.Copy<EquipInstallView>(list.content.SceneObject).SetData(candidate, equipType, Close, id);
        list.ToStart();
    }

    public void Close()
    {
        sibling.SetActive(true);
        SceneObject.SetActive(false);
    }
}
