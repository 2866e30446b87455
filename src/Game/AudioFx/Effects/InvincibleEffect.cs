namespace KeepTheLamp;

/// <summary>The light around the hero while he can't be hurt.</summary>
public sealed class InvincibleEffect : Component
{
    private const float SurvivalSeconds = 5f;

    private float tickCount;

    private bool IsOver => GlobalConfig.IsStoryMode ? GameVariable.InvincibleTime <= 0f : tickCount > SurvivalSeconds;

    protected override void OnFrame()
    {
        tickCount += Time.Delta;
        if (IsOver) SceneObject.Destroy();
    }
}
