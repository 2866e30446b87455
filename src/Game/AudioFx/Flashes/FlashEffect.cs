namespace KeepTheLamp;

/// <summary>Fills the screen with white for a moment.</summary>
public sealed class FlashEffect : Component
{
    private const float fromValue = 0f;
    private const float toValue = 1f;

    /// <summary>The one of the running scene.</summary>
    public static FlashEffect? Instance;

    /// <summary>The white picture over the whole screen.</summary>
    public Image flashui;

    /// <summary>Plays the flash.</summary>
    /// <param name="fadeIn">The seconds in which it fades in. The others are those in which it stays and fades out.</param>
    public Routine playEffect(float fadeIn, float stay, float fadeOut) => StartRoutine(Flash(fadeIn, stay, fadeOut));

    public void Pingpong(float fromValue, float toValue, float duration)
    {
        flashui.SceneObject.SetActive(true);
        flashui.Alpha = fromValue;
        flashui.TweenAlpha(toValue, duration).Ease(Ease.Linear);
    }

    protected override void OnStart()
    {
        Instance = this;
        flashui.SceneObject.SetActive(false);
        flashui.color = Color.White.WithAlpha(fromValue);
    }

    private IEnumerator<Wait> Flash(float fadeIn, float stay, float fadeOut)
    {
        Pingpong(fromValue, toValue, fadeIn);
        yield return Wait.Seconds(fadeIn + stay);

        Pingpong(toValue, fromValue, fadeOut);
        yield return Wait.Seconds(fadeOut);

        flashui.SceneObject.SetActive(false);
    }
}
