namespace KeepTheLamp;

/// <summary>On a button that opens the daily reward: its dot shows while the blueprint waits.</summary>
public sealed class DailyRewardRedDot : Component
{
    public SceneObject redDot;

    protected override void OnFrame() => redDot.SetActive(DailyRewardDialog.HasGift);
}
