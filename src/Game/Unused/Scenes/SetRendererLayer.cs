namespace KeepTheLamp;

/// <summary>Sets the layer and the place within it at which its object is drawn.</summary>
public sealed class SetRendererLayer : Component
{
    public SortingLayer LayerName;
    public int SortingOrder;

    protected override void OnActive()
    {
        if (GetComponent<SceneGraphic>() is not { } graphic) return;

        graphic.sortingLayer = LayerName;
        graphic.order = SortingOrder;
    }
}
