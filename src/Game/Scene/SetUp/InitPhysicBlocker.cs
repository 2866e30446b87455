namespace KeepTheLamp;

/// <summary>Is in the way only while everybody finds his feet.</summary>
public sealed class InitPhysicBlocker : Component
{
    protected override void OnStart() => SceneObject.DestroyAfter(0.5f);
}
