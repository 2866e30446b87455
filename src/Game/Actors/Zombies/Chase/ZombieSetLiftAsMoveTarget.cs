namespace KeepTheLamp;

/// <summary>Finds a lift on the zombie's floor to walk to.</summary>
public sealed class ZombieSetLiftAsMoveTarget : SightTask
{
    private const string StairTag = "Stair";

    private static readonly int liftLayer = Layers.Mask(GlobalConfig.LAYER_SPECIAL);

    protected override TreeStatus OnUpdate()
    {
        // On a defence night, zombies use the stairs of the safe house only to get down.
        var hasToGoDown = GlobalConfig.IsDefenceNight && DFGameMgr.Instance.IsUpstairs(Transform.Position);
        var lift = LookBothWays(hasToGoDown ? StairTag : GlobalConfig.TAG_LIFT, liftLayer, float.PositiveInfinity, height: 1);
        if (lift != null) holder.CurrentCommand!.currentMoveToTarget = lift;
        else Patrol();
        return SuccessIf(lift != null);
    }
}
