namespace KeepTheLamp;

/// <summary>The words of the opening film, each at its time.</summary>
public sealed class SubtitleTF : Component
{
    private static readonly (float Start, float End)[] times =
    [
        (2.5f, 6), (9.5f, 12.5f), (20.5f, 22), (22.5f, 26), (28.5f, 30.5f), (33, 36), (41, 42.5f), (45.5f, 48.5f),
        (49.5f, 51.6f), (52.5f, 54), (55.5f, 58.6f), (59.5f, 62.5f), (62.6f, 64), (65, 71), (71.1f, 73),
    ];

    private Text mTF;
    private double? mStartTime;
    private int shown = -1;

    public void StartPlaySubtitle() => mStartTime = Time.Now;

    protected override void OnCreate()
    {
        mTF = GetComponent<Text>()!;
        mTF.text = "";
    }

    protected override void OnFrame()
    {
        if (mStartTime is not { } start) return;
        var now = Time.Now - start;
        var index = Array.FindIndex(times, time => time.Start <= now && now <= time.End);
        if (index == shown) return;
        shown = index;
        mTF.text = index < 0 ? "" : QuillBoxFacade.I18N.GetText($"CGTalk_Msg{index + 1:00}");
    }
}
