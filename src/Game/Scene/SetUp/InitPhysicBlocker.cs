namespace KeepTheLamp;

/// <summary>A collider that exists only for the first moments of a scene, until all bodies lie still.</summary>
public sealed class InitPhysicBlocker : Component
{
    protected override void OnStart() => SceneObject.DestroyAfter(0.5f);
}
