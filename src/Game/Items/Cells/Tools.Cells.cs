namespace KeepTheLamp;

/// <summary>Makes the cells of the story mode. The caller puts them into its own object.</summary>
public sealed partial class Tools
{
    public ItemView CreateItemView(int id)
    {
        var view = CreateCell<ItemView>();
        view.SetItemId(id, EquipType.Item, showBagCount: true);
        return view;
    }

    public EquipView CreateEquipView(int id, BagItemType itemType)
    {
        var view = CreateCell<EquipView>();
        view.SetItemId(id, itemType, showBagCount: false);
        return view;
    }

    public StarItemView CreateStarItemView(int id, int level)
    {
        var view = CreateCell<StarItemView>();
        view.SetItemId(id, level);
        return view;
    }

    public ProbItemView CreateProbItemView() => CreateCell<ProbItemView>();

    public ItemTipsView CreateItemTipsView() => CreateCell<ItemTipsView>();

    public void ShowItemDetailTip(int id, BagItemType bagItemType) =>
        UIMgr.Instance.Open<ItemDetailUI>().SetItemId(id, bagItemType, AttributeOpenType.Default);

    private static T CreateCell<T>() where T : Component =>
        Resources.Load<ObjectTemplate>("ServerGame/Prefabs/DialogItem/" + typeof(T).Name)!.Copy<T>();
}
