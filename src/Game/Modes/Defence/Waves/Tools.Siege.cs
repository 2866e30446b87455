using static KeepTheLamp.ZombieCommandArgBD;

namespace KeepTheLamp;

// The targets of the zombies on a defence night.
public sealed partial class Tools
{
    // The indexes of the paths in DFGameMgr.PatrolRange
    private const int PathIndoors = 0, PathInLeftYard = 4, PathInRightYard = 6;

    /// <summary>The first cannon or part of the house that this zombie can attack.</summary>
    public SceneObject? FindFirstWeaponTagTarget(List<RayHit> hits, ZombieObjectHolder zombie)
    {
        foreach (var hit in hits)
        {
            if (MayTearDown(hit.Part, zombie)) return hit.Part;
        }
        return null;
    }

    /// <summary>
    /// Whether a zombie can attack a thing: it has to be on its side of the house, and only a limited number can attack a cannon.
    /// </summary>
    public bool MayTearDown(SceneObject thing, ZombieObjectHolder zombie) =>
        GlobalConfig.IsDefenceNight && thing.Tag == GlobalConfig.TAG_WEAPON && thing.GetComponent<IAttackableObject>() is { } target
        && (target is not SceneWeaponStuff cannon
            || (cannon.CanAddAttacker(zombie.guid) && MayGoForCannon(zombie.UnLimitAttack, zombie.ComeFrom, cannon.platformId)));

    /// <summary>Sends a zombie without a target into the house. While that is full, it walks to and fro in the yard.</summary>
    public void SetZombiePatrol(ZombieBrainBD? brain)
    {
        if (!GlobalConfig.IsDefenceNight || brain == null || brain.objectHolder.IsInAir) return;

        var zombie = brain.objectHolder;
        var (night, id) = (DFGameMgr.Instance, zombie.guid);
        if (night.IsUpstairs(zombie.Transform.Position) && night.AnyPart != null)
        {
            SendDownstairs(brain, night.AnyPart);
            return;
        }
        var goesIn = night.CheckStayHouse(id) || night.CheckPatrolInHouse(id) || night.CheckCanPatrolToSalfhouse();
        night.UpdatePatrolInHouseZombies(id, goesIn);

        if (brain.CurrentCommand is not { commandType: COMMAND_TYPE.PATROL } patrol)
        {
            patrol = new ZombieCommandArgBD { commandType = COMMAND_TYPE.PATROL };
            brain.CleanCommandStack();
            brain.PushNewCommand(patrol);
        }
        var path = goesIn ? PathIndoors : zombie.ComeFrom == ZombieObjectHolder.FromLeft ? PathInLeftYard : PathInRightYard;
        Array.Copy(night.PatrolRange, path, patrol.patrolRyange, 0, patrol.patrolRyange.Length);
    }

    // On an upper floor the zombie would walk about all night. With a target on the ground floor, it finds the stairs.
    private static void SendDownstairs(ZombieBrainBD brain, SceneObject goal)
    {
        if (brain.CurrentCommand?.aimTarget == goal) return;
        brain.CleanCommandStack();
        brain.PushNewCommand(COMMAND_TYPE.CHASE_ATTACK, goal);
    }
}
