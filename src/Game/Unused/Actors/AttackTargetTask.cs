namespace KeepTheLamp;

/// <summary>A task for an actor without a holder component that finds out what stands between the actor and its enemy.</summary>
public abstract class AttackTargetTask : TreeTask
{
    public Shared<ActorAttributeData> vo;
    public Shared<SceneObject> aimTarget;
    public Shared<SceneObject> attackTarget;
    public List<GlobalConfig.ALL_TAG> actorTagList = [];
    public List<GlobalConfig.ALL_TAG> obstacleTagList = [];
    public string[] searchLayer = [];

    protected SceneObject? FirstOnTheWayTo(SceneObject aim) => BDUtils.FindFirstAttackableTarget(
        Transform, aim.Transform.Position.X > Transform.Position.X ? Vector2.UnitX : -Vector2.UnitX, vo.Value!.chaseRange,
        isSearchOppositeDirection: false, Layers.Mask(searchLayer), actorTagList, obstacleTagList);
}
