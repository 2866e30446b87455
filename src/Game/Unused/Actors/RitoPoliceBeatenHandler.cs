namespace KeepTheLamp;

/// <summary>
/// The wounds of a zombie with a better shield than that of <see cref="RitoPoliceBeatenProxy"/>: behind it a zombie loses only 1 by any
/// hit.
/// </summary>
public sealed class RitoPoliceBeatenHandler : ZombieBeatenProxy
{
    protected override void OnReceiveHitInfo(HitInfoData hit) =>
        base.OnReceiveHitInfo(Stops(hit) ? hit with { attackValue = 1 } : hit);

    private bool Stops(HitInfoData hit) => holder.IsMoveActorBySpeed && !hit.IsMiss && hit.attackValue != HitInfoData.ScriptedKill;
}
