namespace KeepTheLamp;

/// <summary>Base of the cards for a thing of the story mode, with its name, its picture and its values.</summary>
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
