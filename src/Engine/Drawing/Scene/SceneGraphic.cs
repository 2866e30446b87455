namespace KeepTheLamp.Engine;

/// <summary>Base of all that can be seen in a scene: sprites, lines, particles, texts.</summary>
public abstract class SceneGraphic : Component, IColored
{
    public Color color = Color.White;
    public SortingLayer sortingLayer = SortingLayer.Game;

    /// <summary>Within a layer, graphics with a greater order lie above.</summary>
    public int order;

    /// <summary>How much the light of the camera colours it, from 0 to 1. 0 is for lamps and fire, which shine by themselves.</summary>
    public float ambient = 1;

    public Material? material;

    Color IColored.Color { get => color; set => color = value; }

    /// <summary>Whether it may be visible in a part of the world. It is a quick guess, which says yes in doubt.</summary>
    internal virtual bool MayShowIn(in Area view) => true;

    /// <param name="tint">Its colour in the present light.</param>
    protected internal abstract void Draw(Painter painter, Color tint);
}
