namespace KeepTheLamp;

/// <summary>Carries along whatever is within its trigger.</summary>
public sealed class LinkItemToChild : Component, ITriggerEnter, ITriggerExit
{
    public void OnTriggerEnter(Collider other) => other.SceneObject.SetParentInPlace(SceneObject);

    public void OnTriggerExit(Collider other) => other.SceneObject.SetParentInPlace(null);
}
