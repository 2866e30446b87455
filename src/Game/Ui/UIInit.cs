namespace KeepTheLamp;

/// <summary>Lets its object outlive scene changes.</summary>
public sealed class UIInit : Component
{
    // Not only at the start: the scene may be changing in this very frame.
    protected override void OnCreate() => Scenes.Keep(SceneObject);
}
