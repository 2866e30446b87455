namespace KeepTheLamp;

/// <summary>What one of the living calls out.</summary>
public sealed class NPCTipsBar : SpeechBubble
{
    private const float ShowSeconds = 6, HeightOfButtons = 0.95f;

    /// <summary>While they are there, the words stand above them.</summary>
    public SceneObject buttons;

    private Vector2 overHead;

    public void ShowTips(string str) => Say(str, ShowSeconds);

    protected override void OnCreate() => overHead = Transform.LocalPosition;

    protected override void OnLateFrame() =>
        Transform.LocalPosition = buttons.IsActiveSelf ? overHead + new Vector2(0, HeightOfButtons) : overHead;
}
