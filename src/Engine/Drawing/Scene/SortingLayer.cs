namespace KeepTheLamp.Engine;

/// <summary>What the scene is stacked from, back to front.</summary>
public enum SortingLayer
{
    Wall,
    Scenery,
    Light,

    /// <summary>Whatever moves or can be used.</summary>
    Game,
    Effect,

    /// <summary>The dark over rooms that nobody has entered.</summary>
    Cover,
    Front,
}
