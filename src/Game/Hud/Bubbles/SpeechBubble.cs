namespace KeepTheLamp;

/// <summary>A few words over somebody's head.</summary>
public abstract class SpeechBubble : Component
{
    private const float PopSeconds = 0.2f;

    public Text msgTF;

    protected override void OnActive()
    {
        Transform.KillTweens();
        Transform.LocalScale = Vector2.Zero;
    }

    protected void Show()
    {
        Transform.KillTweens();
        Transform.LocalScale = new Vector2(0.5f);
        Transform.TweenScale(1.2f, PopSeconds).Ease(Ease.OutBack);
    }

    protected void Hide() => Transform.TweenScale(0, PopSeconds).Ease(Ease.InBack);
}
