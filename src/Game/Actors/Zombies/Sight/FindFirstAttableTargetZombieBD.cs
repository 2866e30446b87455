using static KeepTheLamp.GlobalConfig;

namespace KeepTheLamp;

/// <summary>Chooses what the zombie attacks: the first thing on the way to its target, which is the target itself or a door.</summary>
public sealed class FindFirstAttableTargetZombieBD : SightTask
{
    private const float ChestHeight = 1;

    public BDConfig.ZOMBIE_TARGET_TYPE targetType;

    // On a defence night, the parts of the house have a layer of their own.
    private readonly int seenLayers = Layers.Mask(LAYER_ACTOR, LAYER_STATIC_PHYSIC_BLOCK, LAYER_ITEM_PHYSIC_BLOCK)
        | (IsDefenceNight ? Layers.Mask(LAYER_GAMESCENE) : 0);

    protected override TreeStatus OnUpdate()
    {
        var target = holder.TargetOf(targetType);
        if (target == null) return TreeStatus.Failure;

        var command = holder.CurrentCommand!;
        var dx = target.Transform.Position.X - Transform.Position.X;
        var reach = Reach(target, Math.Abs(dx));
        command.currentAttackTarget = FirstVictim(dx, reach);
        // On a defence night the zombie takes whatever it meets first, also behind it.
        if (IsDefenceNight)
        {
            if (command.currentAttackTarget != null) command.ResetTargetByType(targetType, command.currentAttackTarget);
            else command.currentAttackTarget = FirstVictim(dx > 0 ? -1 : 1, reach);
            if (command.currentAttackTarget == null) Patrol();
        }
        return SuccessIf(command.currentAttackTarget != null);
    }

    private float Reach(SceneObject target, float distance)
    {
        var chaseRange = holder.metaActorProperty.chaseRange;
        var reach = chaseRange > 0 ? Math.Min(distance, chaseRange) : distance;
        // Then the zombie looks for the next part of the house. A destroyed one has no active collider.
        var isBrokenDown = IsDefenceNight && target.GetComponent<BoxCollider>() is not { IsActive: true };
        return isBrokenDown ? Math.Max(chaseRange, reach) : reach;
    }

    private SceneObject? FirstVictim(float side, float reach)
    {
        foreach (var hit in Look(side, reach, seenLayers, ChestHeight))
        {
            if (IsVictim(hit.Part)) return hit.Part;
        }
        return null;
    }

    private bool IsVictim(SceneObject thing)
    {
        if (SceneObject.Tag == TAG_GOOD_GUY) return thing.Tag == TAG_BAD_GUY;
        return thing.Tag switch
        {
            // On a defence night the hero can't be hurt.
            TAG_GOOD_GUY => !IsDefenceNight || thing != Current.Player.PlayerEntity,
            TAG_DOOR or TAG_ROAD_BLOCK => true,
            TAG_WEAPON => Tools.Instance.MayTearDown(thing, holder),
            _ => false,
        };
    }
}
