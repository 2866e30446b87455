namespace KeepTheLamp;

/// <summary>The screen with the contents of a pack.</summary>
public sealed class ShopPackDetailUI : BaseUI
{
    public SceneObject Content;
    public ObjectTemplate itemTemplate;

    public void SetId(int id)
    {
        Content.DestroyChildren();
        foreach (var entry in DropConfig.Instance.GetShop4ItemById(id)?.item_count ?? [])
            itemTemplate.Copy<TaskAwardItem>(Content).SetId(entry.id, BagItemType.Item, entry.count);
    }
}
