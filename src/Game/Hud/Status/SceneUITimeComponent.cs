namespace KeepTheLamp;

/// <summary>The clock over a scene: the day, the time, and a sun or moon that moves with it.</summary>
public sealed class SceneUITimeComponent : Component
{
    private const float LeftEdge = -130;
    private const float RightEdge = 130;
    private const int MinutesADay = 24 * 60;

    public Text dayTF;
    public Text timeTF;
    public Transform sunImg;

    /// <summary>The picture of the sun or the moon.</summary>
    public Image sky;
    public Picture sun, moon;

    private int shownDay = -1;
    private int shownMinute = -1;

    protected override void OnFrame()
    {
        var date = Current.Run.date;
        if (date.day != shownDay)
        {
            shownDay = date.day;
            dayTF.text = string.Format(QuillBoxFacade.I18N.GetText("Label_Day"), GameDateTime.NumberOf(date.day));
            HudMotion.Pop(dayTF.Transform);
            DelegateMgr.Instance.changeGameDataTime.Send();
        }

        var minute = date.hour * 60 + date.min;
        if (minute == shownMinute) return;
        shownMinute = minute;
        timeTF.text = $"{date.hour:d2}:{date.min:d2}";
        sky.picture = GameDateTime.IsDarkAt(date.hour) ? moon : sun;
        sunImg.LocalPosition = sunImg.LocalPosition with { X = float.Lerp(LeftEdge, RightEdge, (float)minute / MinutesADay) };
    }
}
