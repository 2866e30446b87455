namespace KeepTheLamp;

/// <summary>What one of the living calls out.</summary>
public sealed class NPCTipsBar : SpeechBubble
{
    private const float ShowSeconds = 6;

    public void ShowTips(string str) => Say(str, ShowSeconds);
}
