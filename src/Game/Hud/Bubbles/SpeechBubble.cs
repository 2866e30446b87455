namespace KeepTheLamp;

/// <summary>A speech bubble: a few words that appear for a while.</summary>
public class SpeechBubble : Component
{
    private const float PopSeconds = 0.2f;

    public Text msgTF;

    private Routine? closing;
    private float lifted;

    /// <summary>How much higher it hangs, because buttons are shown over the head.</summary>
    protected virtual float Lift => 0;

    protected override void OnActive()
    {
        Transform.KillTweens();
        Transform.LocalScale = Vector2.Zero;
    }

    protected override void OnLateFrame()
    {
        // Moved by the change alone, since the template says where the bubble hangs without buttons.
        Transform.LocalPosition += new Vector2(0, Lift - lifted);
        lifted = Lift;
    }

    /// <summary>Shows these words instead of the present ones.</summary>
    public void Say(string words, float seconds)
    {
        msgTF.text = words;
        if (closing is not { IsOver: false })
        {
            Transform.KillTweens();
            Transform.LocalScale = new Vector2(0.5f);
            Transform.TweenScale(1, PopSeconds).Ease(Ease.OutBack);
        }
        StopRoutine(nameof(closing));
        closing = After(seconds, () => Transform.TweenScale(0, PopSeconds).Ease(Ease.InBack), nameof(closing));
    }
}
