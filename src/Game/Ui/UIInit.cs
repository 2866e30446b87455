namespace KeepTheLamp;

/// <summary>Keeps its object when the scene changes.</summary>
public sealed class UIInit : Component
{
    // Not in OnStart, which would be too late if the scene changes in this frame.
    protected override void OnCreate() => Scenes.Keep(SceneObject);
}
