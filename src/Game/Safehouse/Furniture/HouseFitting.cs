namespace KeepTheLamp;

/// <summary>Base of the things in the safe house that the hero can use.</summary>
public abstract class HouseFitting : Component, IInteractiveable
{
    public float interactiveRange = 1.2f;
    public bool isPlayUseInteractiveItemAnimation;

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public abstract void Interactive(SceneObject user);
}
