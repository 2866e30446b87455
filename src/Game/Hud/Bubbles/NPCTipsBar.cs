namespace KeepTheLamp;

/// <summary>The speech bubble over a person.</summary>
public sealed class NPCTipsBar : SpeechBubble
{
    private const float ShowSeconds = 6, HeightOfButtons = 0.95f;

    /// <summary>The buttons over the person. While they are shown, the bubble is above them.</summary>
    public SceneObject buttons;

    private Vector2 overHead;

    public void ShowTips(string str) => Say(str, ShowSeconds);

    protected override void OnCreate() => overHead = Transform.LocalPosition;

    protected override void OnLateFrame() =>
        Transform.LocalPosition = buttons.IsActiveSelf ? overHead + new Vector2(0, HeightOfButtons) : overHead;
}
