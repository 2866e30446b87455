namespace KeepTheLamp;

/// <summary>A better shield than that of <see cref="RitoPoliceBeatenProxy"/>: who walks behind it loses 1 to any hit at all.</summary>
public sealed class RitoPoliceBeatenHandler : ZombieBeatenProxy
{
    protected override void OnReceiveHitInfo(HitInfoData hit) =>
        base.OnReceiveHitInfo(Stops(hit) ? hit with { attackValue = 1 } : hit);

    private bool Stops(HitInfoData hit) => holder.IsMoveActorBySpeed && !hit.IsMiss && hit.attackValue != HitInfoData.ScriptedKill;
}
