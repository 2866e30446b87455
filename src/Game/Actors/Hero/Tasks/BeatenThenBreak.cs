namespace KeepTheLamp;

/// <summary>Fails once the hero has been hurt since it began, or just before.</summary>
public sealed class BeatenThenBreak : TreeTask
{
    /// <summary>Longer than a flinch, after which a broken search would begin again.</summary>
    private const float JustBefore = 0.2f;

    private double mLastReceiveBeatenTime = double.NegativeInfinity;
    private double began;

    protected override void OnAwake() => Tree.RegisterEvent<HitInfoData>(nameof(BDConfig.EVENT.RECEIVE_HIT_INFO), OnReceiveHitInfo);

    protected override void OnStart() => began = Time.Now;

    protected override TreeStatus OnUpdate() => SuccessIf(mLastReceiveBeatenTime < began - JustBefore);

    private void OnReceiveHitInfo(HitInfoData hit)
    {
        if (!hit.IsMiss) mLastReceiveBeatenTime = Time.Now;
    }
}
