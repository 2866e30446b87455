namespace KeepTheLamp;

/// <summary>Something that the hero can use: a chest, a door, a lift, somebody to talk to.</summary>
public interface IInteractiveable
{
    /// <summary>How near he walks first.</summary>
    float InteractiveRange { get; }

    /// <summary>He has to search before anything happens.</summary>
    bool IsPlayUseInteractiveItemAnimation { get; }

    void Interactive(SceneObject user);
}
