namespace KeepTheLamp;

/// <summary>For an actor without a holder: looks what stands between it and whom it is after.</summary>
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
