namespace KeepTheLamp;

/// <summary>The list of everything that fits a slot.</summary>
public sealed class EquipListView : Component
{
    public ScrollView list;
    public ObjectTemplate cellPrefab;

    /// <summary>The part of the screen that is hidden while the list is open.</summary>
    public SceneObject sibling;

    /// <summary>Says what becomes of the work that was put into the old piece.</summary>
    public SceneObject note;

    public void SetEquipType(int id, EquipType equipType)
    {
        sibling.SetActive(false);
        SceneObject.SetActive(true);
        note.SetActive(equipType != EquipType.Item);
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
