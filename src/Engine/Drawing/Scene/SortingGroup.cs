namespace KeepTheLamp.Engine;

/// <summary>Everything below this object is stacked as one: an actor's arm never ends up behind the next actor.</summary>
public sealed class SortingGroup : Component
{
    public SortingLayer sortingLayer = SortingLayer.Game;

    /// <summary>Within its layer, greater ones lie above.</summary>
    public int order;

    /// <summary>How much of the camera's light colours it: what moves or can be used stays easy to see.</summary>
    public float ambient = 0.5f;

    /// <summary>Multiplies the colours of all that it holds.</summary>
    public Color tint = Color.White;
}
