namespace KeepTheLamp;

/// <summary>Puts whatever its object shows in its place among the layers.</summary>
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
