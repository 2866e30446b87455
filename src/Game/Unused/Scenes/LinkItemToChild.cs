namespace KeepTheLamp;

/// <summary>Carries everything along that is within its trigger, as a lift does.</summary>
public sealed class LinkItemToChild : Component, ITriggerEnter, ITriggerExit
{
    public void OnTriggerEnter(Collider other) => other.SceneObject.SetParentInPlace(SceneObject);

    public void OnTriggerExit(Collider other) => other.SceneObject.SetParentInPlace(null);
}
