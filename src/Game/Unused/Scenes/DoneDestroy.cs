namespace KeepTheLamp;

/// <summary>Its object outlives scene changes.</summary>
public sealed class DoneDestroy : Component
{
    protected override void OnCreate() => Scenes.Keep(SceneObject);
}
