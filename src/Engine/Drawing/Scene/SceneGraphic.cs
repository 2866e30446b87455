namespace KeepTheLamp.Engine;

/// <summary>What cameras see.</summary>
public abstract class SceneGraphic : Component, IColored
{
    public Color color = Color.White;
    public SortingLayer sortingLayer = SortingLayer.Game;

    /// <summary>Within its layer, greater ones lie above.</summary>
    public int order;

    /// <summary>How much of the camera's light colours it: 0 for what shines by itself.</summary>
    public float ambient = 1;

    public Material? material;

    Color IColored.Color { get => color; set => color = value; }

    /// <summary>A quick guess at whether it shows in a part of the world. In doubt it does.</summary>
    internal virtual bool MayShowIn(in Area view) => true;

    /// <param name="tint">Its colour in the present light.</param>
    protected internal abstract void Draw(Painter painter, Color tint);
}
