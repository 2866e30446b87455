namespace KeepTheLamp;

/// <summary>A small card beside a cell of the story mode, with the name and description of what is in it.</summary>
public sealed class ItemTipsView : Component
{
    private const float FromCell = 60;

    public Text name;
    public Text dec;

    /// <summary>Shows the card beside a cell, on the side towards the middle of the screen.</summary>
    public void SetShowItemView(ItemView itemView, RectTransform parent)
    {
        SceneObject.SetParent(parent.SceneObject);
        SetViewVisible(true);
        UpdateView(itemView.Id, itemView.PItemType);

        var cell = itemView.SceneObject.Rect;
        var onScreen = Canvases.LocalToScreen(cell, cell.LocalArea.Center);
        var side = onScreen.X < App.ScreenSize.X / 2 ? Vector2.UnitX : -Vector2.UnitX;
        Transform.LocalPosition = Canvases.ScreenToLocal(parent, onScreen) + side * (SceneObject.Rect.Size.X / 2 + FromCell);
    }

    public void UpdateView(int id, BagItemType bagType)
    {
        var item = StoryItem.Of(id, bagType);
        (name.text, dec.text) = (item.Name, item.Description);
    }

    public void SetViewVisible(bool isShown) => SceneObject.SetActive(isShown);

    protected override void OnCreate() => GetComponent<Button>()!.Clicked += () => SetViewVisible(false);
}
