/*
 * Shows the subtitle that fits the film's present time, looked up afresh in each frame between
 * StartPlaySubtitle and StopPlaySubtitle. Because nothing is counted forward, the words also stay
 * right when the film jumps. Show alone changes the label and card after creation, and only when
 * the line differs from the one on display.
 */
namespace KeepTheLamp;

/// <summary>The words of the opening film, each at its time.</summary>
public sealed class SubtitleTF : Component
{
    /// <summary>
    /// Both ends of a span count, and the first match wins if spans overlap. In a gap, such as
    /// second 7, nothing matches and the card is hidden.
    /// </summary>
    private static readonly SubTitleTimelineInfo[] subtitles =
    [
        new(2.5f, 6, "CGTalk_Msg01"),
        new(9.5f, 12.5f, "CGTalk_Msg02"),
        new(20.5f, 22, "CGTalk_Msg03"),
        new(22.5f, 26, "CGTalk_Msg04"),
        new(28.5f, 30.5f, "CGTalk_Msg05"),
        new(33, 36, "CGTalk_Msg06"),
        new(41, 42.5f, "CGTalk_Msg07"),
        new(45.5f, 48.5f, "CGTalk_Msg08"),
        new(49.5f, 51.6f, "CGTalk_Msg09"),
        new(52.5f, 54, "CGTalk_Msg10"),
        new(55.5f, 58.6f, "CGTalk_Msg11"),
        new(59.5f, 62.5f, "CGTalk_Msg12"),
        new(62.6f, 64, "CGTalk_Msg13"),
        new(65, 71, "CGTalk_Msg14"),
        new(71.1f, 73, "CGTalk_Msg15"),
    ];

    /// <summary>Behind the words, so that they can be read over any picture.</summary>
    public CanvasGroup card;

    public FilmPlayer film;

    private Text label;
    private bool isStarted;
    private SubTitleTimelineInfo? shown;

    public void StartPlaySubtitle() => isStarted = true;

    public void StopPlaySubtitle()
    {
        isStarted = false;
        // OnFrame no longer updates the words once isStarted is false, so the last line has to be
        // removed here.
        Show(null);
    }

    protected override void OnCreate()
    {
        label = GetComponent<Text>()!;
        label.text = "";
        card.alpha = 0;
    }

    protected override void OnFrame()
    {
        if (isStarted) Show(Array.Find(subtitles, line => line.IsShownAt(film.Time)));
    }

    private void Show(SubTitleTimelineInfo? line)
    {
        // Spares a translation lookup in each frame while the same line stays up.
        if (line == shown) return;

        shown = line;
        card.alpha = line == null ? 0 : 1;
        label.text = line == null ? "" : QuillBoxFacade.I18N.GetText(line.msgKey);
    }
}
