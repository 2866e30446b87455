namespace KeepTheLamp;

/// <summary>
/// A short message that stays as long as it takes to read, then goes back to its pool. It goes on while the game is paused.
/// </summary>
public abstract class RisingMessage : Component
{
    private const float SecondsToNotice = 1, LettersPerSecond = 15, FadeSeconds = 0.2f;

    // From this code on, a character counts as two letters for the time of reading: Chinese says more in one character.
    private const int FirstWideLetter = 0x2e80;

    protected abstract Text Label { get; }

    /// <returns>For how many seconds the message is shown.</returns>
    protected float Show(string text, float delay)
    {
        Label.text = text;
        var seconds = SecondsToNotice + text.Sum(letter => letter < FirstWideLetter ? 1 : 2) / LettersPerSecond;
        SceneObject.SetActive(false);
        this.TweenNothing(seconds).Unscaled().Delay(delay).Begins(Appear).Then(Fade);
        return seconds;
    }

    /// <summary>
    /// Shows the message. If the same one is visible already, that stays instead, since players tap a refused button several times.
    /// </summary>
    private void Appear()
    {
        foreach (var other in SceneObject.Parent!.GetComponentsBelow<RisingMessage>().Where(other => other.Label.text == Label.text).ToList())
            other.Leave();
        GetComponent<CanvasGroup>()!.alpha = 1;
        SceneObject.MoveToLastSibling();
        SceneObject.SetActive(true);
    }

    private void Fade() => GetComponent<CanvasGroup>()!.TweenAlpha(0, FadeSeconds).Unscaled().Then(Leave);

    private void Leave()
    {
        SceneObject.KillTweens();
        GeneralUtils.QBRecylseToPool(SceneObject);
    }
}
