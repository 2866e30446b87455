namespace KeepTheLamp;

/// <summary>A card with one thing from the bag of the story mode: its name, its cell and its values.</summary>
public abstract class ItemCardUI : BaseUI
{
    public Text title;
    public ItemView equipView;
    public AttributeList attributeList;

    protected BagShowItem Shown { get; private set; }

    protected void Show(int id, BagItemType type)
    {
        Shown = new BagShowItem(id, type);
        title.text = StoryItem.Of(id, type).Name;
        equipView.SetItemId(id, type, showBagCount: true);
        attributeList.SetId(id, type, AttributeOpenType.Bag);
    }
}
