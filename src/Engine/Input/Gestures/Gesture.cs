namespace KeepTheLamp.Engine;

/// <summary>One touch of the scene, from its press to its release.</summary>
/// <param name="Fingers">The most that were on the scene meanwhile, this one included.</param>
/// <param name="WorldPoint">Where the finger left.</param>
/// <param name="Picked">The thing on which it came down; null for the floor.</param>
/// <param name="IsTap">One finger alone, which has stayed where it came down.</param>
public readonly record struct Gesture(int Fingers, Vector2 WorldPoint, SceneObject? Picked, bool IsTap);
