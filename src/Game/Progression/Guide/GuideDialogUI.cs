namespace KeepTheLamp;

/// <summary>
/// Shows what the guide says. It slides up from the lower edge, doesn't cover the pointer and lets taps through. It is no screen
/// of the <see cref="UIMgr"/>: the game goes on under it.
/// </summary>
public sealed class GuideDialogUI : Component
{
    private const float ReadingSeconds = 4, SecondsBeforeSkip = 3;

    // The place of its lower edge: below a window, or above the row of buttons that home and fights have
    private const float Low = 4, High = 108;

    private const float Swiftness = 12;

    public RectTransform bgRect;
    public Text TextLog;
    public SceneObject skipBtn;
    public GuideItem pointer;

    private bool isUp;
    private bool waitsForPlayer;
    private float secondsUp;

    /// <param name="stays">True: it stays until the player has done what it says, or skips the guide. Else it goes after the time for
    /// reading it.</param>
    public void SetText(string text, bool stays)
    {
        TextLog.text = text;
        (isUp, waitsForPlayer, secondsUp) = (true, stays, 0);
        bgRect.SceneObject.SetActive(true);
        ButtonEvents.Play(SoundManger.FX.GUI_open);
    }

    public void Close()
    {
        isUp = false;
        skipBtn.SetActive(false);
    }

    protected override void OnFrame()
    {
        secondsUp += Time.RealDelta;
        if (!waitsForPlayer && secondsUp > ReadingSeconds) Close();
        skipBtn.SetActive(isUp && waitsForPlayer && secondsUp > SecondsBeforeSkip);

        var height =
            float.Lerp(bgRect.AnchoredPosition.Y, isUp ? FreeHeight() : -2 * bgRect.Size.Y, MathF.Min(1, Swiftness * Time.RealDelta));
        bgRect.AnchoredPosition = new Vector2(0, height);
        bgRect.SceneObject.SetActive(isUp || height > -bgRect.Size.Y);
    }

    private float FreeHeight()
    {
        var (bottom, usual) = (SceneObject.Rect.LocalArea.Min.Y, UIMgr.Instance.GetOpenUICount() > 0 ? Low : High);
        var isInTheWay = new Area(new Vector2(-bgRect.Size.X / 2, bottom + usual), bgRect.Size).Touches(pointer.Covered);
        return isInTheWay ? pointer.Covered.Max.Y - bottom : usual;
    }
}
