namespace KeepTheLamp;

/// <summary>
/// A task for an actor without a holder component that is aimed at an object or a point. Variables of the tree name the aim.
/// </summary>
public abstract class AimedTask : TreeTask
{
    public Shared<ActorAttributeData> vo;
    public BDConfig.AIM_TYPE aimType;
    public Shared<SceneObject> target;
    public Shared<Vector2> targetPosV2;

    /// <summary>The actor, if it isn't the tree's own object.</summary>
    public Shared<SceneObject> targetGameObject;

    protected SceneObject Actor => targetGameObject.Value != null ? targetGameObject.Value : SceneObject;

    /// <summary>The point to aim at; null when the object is gone.</summary>
    protected Vector2? Aim =>
        aimType == BDConfig.AIM_TYPE.POS ? targetPosV2.Value : target.Value != null ? target.Value.Transform.Position : null;

    protected Vector2 Facing => BDUtils.GetCurrentFaceDir(Actor.Transform, vo.Value!.originalFaceTo);
}
