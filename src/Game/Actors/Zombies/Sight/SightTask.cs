namespace KeepTheLamp;

/// <summary>Base of tasks that look for something on the zombie's floor.</summary>
public abstract class SightTask : ActorTask<ZombieObjectHolder>
{
    private const float EyeHeight = 0.5f;

    private static readonly int blocks = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
    private static readonly int barriers = blocks | Layers.Mask(GlobalConfig.LAYER_ACTOR);
    private static readonly int house = Layers.Mask(GlobalConfig.LAYER_GAMESCENE);
    private static readonly List<RayHit> hits = Scenes.ScratchList<RayHit>();

    /// <summary>The nearest thing with this tag on the right, or else on the left.</summary>
    protected SceneObject? LookBothWays(string tag, int layers, float range, float height = EyeHeight) =>
        FirstWith(tag, Look(1, range, layers, height)) ?? FirstWith(tag, Look(-1, range, layers, height));

    /// <summary>
    /// Makes the zombie notice an enemy, unless a wall or a door is between them. On a defence night it attacks the door.
    /// </summary>
    protected void Report(SceneObject enemy)
    {
        if (holder.IsInAir) return;
        var dx = enemy.Transform.Position.X - Transform.Position.X;
        var between = Look(dx, Math.Abs(dx), blocks, EyeHeight);
        var seen = !Tools.Instance.IsHaveWallOrDoor(between) ? enemy : GlobalConfig.IsDefenceNight ? Tools.Instance.GetDoor(between) : null;
        if (seen != null) Tree.SendEvent(nameof(BDConfig.EVENT.ZOMBIE_FOUND_ENEMEY), seen);
        else Patrol();
    }

    /// <summary>On a defence night: attacks a cannon or a part of the house, or walks on to find one.</summary>
    protected void Besiege()
    {
        var (tools, range) = (Tools.Instance, holder.metaActorProperty.viewRange);
        var target = tools.FindFirstWeaponTagTarget(Look(1, range, house, EyeHeight), holder)
            ?? tools.FindFirstWeaponTagTarget(Look(-1, range, house, EyeHeight), holder)
            ?? FindBarrier();
        if (target != null) Report(target);
        else Patrol();
    }

    /// <summary>Lets a zombie without a target walk to and fro, on a defence night only.</summary>
    protected void Patrol() => Tools.Instance.SetZombiePatrol(holder.BrainBD);

    /// <returns>Everything on one side except for other zombies, the nearest first. The list is used again by the next call.</returns>
    protected List<RayHit> Look(float side, float range, int layers, float height)
    {
        var eye = Transform.Position + new Vector2(0, height);
        Physics.CastRay(eye, side > 0 ? Vector2.UnitX : -Vector2.UnitX, range, layers, hits, exceptTag: SceneObject.Tag);
        return hits;
    }

    // A zombie that sees nothing behind a door would else walk against it all night.
    private SceneObject? FindBarrier()
    {
        var ahead = Look(holder.Facing.X, holder.metaActorProperty.attackRange, barriers, EyeHeight);
        return FirstWith(GlobalConfig.TAG_DOOR, ahead) ?? FirstWith(GlobalConfig.TAG_ROAD_BLOCK, ahead);
    }

    private static SceneObject? FirstWith(string tag, List<RayHit> seen)
    {
        foreach (var hit in seen)
        {
            if (hit.Part.Tag == tag) return hit.Part;
        }
        return null;
    }
}
