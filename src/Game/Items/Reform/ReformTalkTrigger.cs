namespace KeepTheLamp;

/// <summary>The area around Old Wick, who rebuilds weapons. When the hero first enters it, the guide introduces him.</summary>
public sealed class ReformTalkTrigger : Component, ITriggerEnter
{
    public void OnTriggerEnter(Collider other)
    {
        if (!GlobalConfig.IsSurvival || other.Whole != PlayerObjectHolder.self) return;

        DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.FirstTimeSecendFloor, 0);
        Destroy();
    }
}
