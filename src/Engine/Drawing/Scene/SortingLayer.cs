namespace KeepTheLamp.Engine;

/// <summary>The layers in which a scene is drawn, from back to front.</summary>
public enum SortingLayer
{
    Wall,
    Scenery,
    Light,

    /// <summary>Actors, and things that can be used.</summary>
    Game,
    Effect,

    /// <summary>The darkness over rooms that the hero hasn't entered.</summary>
    Cover,
    Front,
}
