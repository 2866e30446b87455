namespace KeepTheLamp;

/// <summary>The condition of a search: it succeeds until the hero is hurt. Being hurt just before it began counts too.</summary>
public sealed class BeatenThenBreak : TreeTask
{
    /// <summary>In seconds. It is longer than a flinch, since an interrupted search would else begin again after it.</summary>
    private const float JustBefore = 0.2f;

    private double lastHitTime = double.NegativeInfinity;
    private double began;

    protected override void OnAwake() => Tree.RegisterEvent<HitInfoData>(nameof(BDConfig.EVENT.RECEIVE_HIT_INFO), OnReceiveHitInfo);

    protected override void OnStart() => began = Time.Now;

    protected override TreeStatus OnUpdate() => SuccessIf(lastHitTime < began - JustBefore);

    private void OnReceiveHitInfo(HitInfoData hit)
    {
        if (!hit.IsMiss) lastHitTime = Time.Now;
    }
}
