namespace KeepTheLamp.Engine;

/// <summary>The root of a part of the UI, over the screen (<see cref="Canvas"/>) or within the scene (<see cref="SceneCanvas"/>).</summary>
public interface ICanvas
{
    SceneObject SceneObject { get; }

    Vector2 ScreenToWorld(Vector2 screen);

    Vector2 WorldToScreen(Vector2 world);
}
