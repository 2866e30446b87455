namespace KeepTheLamp.Engine;

/// <summary>Draws all objects below this one together, so that an actor's arm never ends up behind the next actor.</summary>
public sealed class SortingGroup : Component
{
    public SortingLayer sortingLayer = SortingLayer.Game;

    /// <summary>Within a layer, groups with a greater order lie above.</summary>
    public int order;

    /// <summary>
    /// How much the light of the camera colours the group. Only by half, so that actors and useful things are easy to see at night.
    /// </summary>
    public float ambient = 0.5f;

    /// <summary>Multiplied with the colours of the whole group.</summary>
    public Color tint = Color.White;
}
