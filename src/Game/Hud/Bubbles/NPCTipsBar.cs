namespace KeepTheLamp;

/// <summary>The speech bubble over a person.</summary>
public sealed class NPCTipsBar : SpeechBubble
{
    private const float ShowSeconds = 6, HeightOfButtons = 0.95f;

    /// <summary>The buttons over the person. While they are shown, the bubble is above them.</summary>
    public SceneObject buttons;

    protected override float Lift => buttons.IsActiveSelf ? HeightOfButtons : 0;

    public void ShowTips(string text) => Say(text, ShowSeconds);
}
