namespace KeepTheLamp;

/// <summary>A collider that is there only for the first moments of a scene, until all bodies have settled.</summary>
public sealed class InitPhysicBlocker : Component
{
    protected override void OnStart() => SceneObject.DestroyAfter(0.5f);
}
