using static KeepTheLamp.ZombieCommandArgBD;

namespace KeepTheLamp;

// What the dead go for on a defence night.
public sealed partial class Tools
{
    // Where a path begins in DFGameMgr.PatrolRange
    private const int PathIndoors = 0, PathInLeftYard = 4, PathInRightYard = 6;

    /// <summary>The first cannon or part of the house that this one may go for.</summary>
    public SceneObject? FindFirstWeaponTagTarget(List<RayHit> hits, ZombieObjectHolder zombie)
    {
        foreach (var hit in hits)
        {
            if (MayTearDown(hit.Part, zombie)) return hit.Part;
        }
        return null;
    }

    /// <summary>A cannon has room for only so many, and they keep to their side of the house.</summary>
    public bool MayTearDown(SceneObject thing, ZombieObjectHolder zombie) =>
        GlobalConfig.IsDefenceNight && thing.Tag == GlobalConfig.TAG_WEAPON && thing.GetComponent<IAttackableObject>() is { } target
        && (target is not SceneWeaponStuff cannon
            || (cannon.CanAddAttacker(zombie.guid) && MayGoForCannon(zombie.UnLimitAttack, zombie.ComeFrom, cannon.platformId)));

    /// <summary>Sends one that sees nothing to tear down into the house. While that is full, it waits its turn in the yard.</summary>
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

    // Up there it would walk about all night. On its way to something downstairs it looks for the stairs.
    private static void SendDownstairs(ZombieBrainBD brain, SceneObject goal)
    {
        if (brain.CurrentCommand?.aimTarget == goal) return;
        brain.CleanCommandStack();
        brain.PushNewCommand(COMMAND_TYPE.CHASE_ATTACK, goal);
    }
}
