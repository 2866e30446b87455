namespace KeepTheLamp;

/// <summary>The way into Old Wick's corner: the guide introduces him when the hero first comes by.</summary>
public sealed class ReformTalkTrigger : Component, ITriggerEnter
{
    public void OnTriggerEnter(Collider other)
    {
        if (!GlobalConfig.IsSurvival || other.Whole != PlayerObjectHolder.self) return;

        DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.FirstTimeSecendFloor, 0);
        Destroy();
    }
}
