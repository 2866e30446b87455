namespace KeepTheLamp;

/// <summary>Lets its object outlive scene changes.</summary>
public sealed class UIInit : Component
{
    protected override void OnStart() => Scenes.Keep(SceneObject);
}
