namespace KeepTheLamp;

/// <summary>The red dot of the daily reward, which is shown while the blueprint can be taken.</summary>
public sealed class DailyRewardRedDot : Component
{
    public SceneObject redDot;

    protected override void OnFrame() => redDot.SetActive(DailyRewardDialog.HasGift);
}
