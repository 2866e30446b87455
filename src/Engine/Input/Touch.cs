namespace KeepTheLamp.Engine;

public enum TouchPhase { Began, Moved, Still, Ended }

/// <summary>One finger on the screen. The mouse is one while its button is down.</summary>
/// <param name="Position">In pixels from the lower left corner of the screen, y up.</param>
/// <param name="Delta">How far it moved since the last frame.</param>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta, TouchPhase Phase);
