namespace KeepTheLamp;

/// <summary>Hits on the constable, a zombie with a shield. While he walks he holds it up, and it takes nine tenths of the damage.</summary>
public sealed class RitoPoliceBeatenProxy : ZombieBeatenProxy
{
    protected override void OnReceiveHitInfo(HitInfoData hit) => base.OnReceiveHitInfo(Stops(hit)
        ? hit with { attackValue = Math.Max(1, (int)(hit.attackValue * (1 - GlobalConfig.RIOT_POLICE_SUB_HIT_PERCENT))) }
        : hit);

    private bool Stops(HitInfoData hit) => holder.IsMoveActorBySpeed && !hit.IsMiss && !hit.breaksThrough;
}
