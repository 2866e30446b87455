namespace KeepTheLamp;

/// <summary>The light around the hero while he can't be hurt.</summary>
public sealed class InvincibleEffect : Component
{
    private const float SurvivalSeconds = 5f;

    private float shownFor;

    private bool IsOver => GlobalConfig.IsStoryMode ? GameVariable.InvincibleTime <= 0f : shownFor > SurvivalSeconds;

    protected override void OnFrame()
    {
        shownFor += Time.Delta;
        if (IsOver) SceneObject.Destroy();
    }
}
