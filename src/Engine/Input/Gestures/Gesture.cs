namespace KeepTheLamp.Engine;

/// <summary>One touch of the scene, from its press to its release.</summary>
/// <param name="Fingers">The greatest number of fingers that were on the scene at once during this touch.</param>
/// <param name="WorldPoint">Where the finger was lifted.</param>
/// <param name="Picked">The thing on which the finger came down; null for the floor.</param>
/// <param name="IsTap">Whether it was one finger alone that didn't move.</param>
public readonly record struct Gesture(int Fingers, Vector2 WorldPoint, SceneObject? Picked, bool IsTap);
