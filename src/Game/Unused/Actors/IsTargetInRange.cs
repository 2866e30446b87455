namespace KeepTheLamp;

/// <summary>Succeeds when the aim lies within one of the actor's ranges.</summary>
public sealed class IsTargetInRange : AimedTask
{
    public ActorAttributeData.RANGE_TYPE rangeType;
    public bool isBothDirection;
    public bool isCheckSameFloor;

    /// <summary>A range in place of <see cref="rangeType"/>.</summary>
    public Shared<float> localRangeVariable;

    protected override TreeStatus OnUpdate()
    {
        if (Aim is not { } aim) return TreeStatus.Failure;
        var range = localRangeVariable.IsNone ? vo.Value!.GetRangeByType(rangeType) : localRangeVariable.Value;
        var place = Actor.Transform.Position;
        return SuccessIf(BDUtils.IsTargetInRange(aim.X, place.X, range, Facing, isBothDirection)
            && (!isCheckSameFloor || BDUtils.FloorUnder(place) is { } floor && BDUtils.IsOverFloorAt(aim, floor)));
    }
}
