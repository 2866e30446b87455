namespace KeepTheLamp;

/// <summary>Something that the hero can use: a chest, a door, a lift, a person.</summary>
public interface IInteractiveable
{
    /// <summary>How near the hero has to be to use it. He walks there first.</summary>
    float InteractiveRange { get; }

    /// <summary>Whether the hero has to search it for a moment first.</summary>
    bool IsPlayUseInteractiveItemAnimation { get; }

    void Interactive(SceneObject user);
}
