namespace KeepTheLamp;

/// <summary>Something at home that the hero walks up to and uses.</summary>
public abstract class HouseFitting : Component, IInteractiveable
{
    public float interactiveRange = 1.2f;
    public bool isPlayUseInteractiveItemAnimation;

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public abstract void Interactive(SceneObject user);
}
