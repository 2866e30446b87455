namespace KeepTheLamp;

/// <summary>The clock over a scene: the day, the time, and a sun or moon that moves with it.</summary>
public sealed class SceneUITimeComponent : Component
{
    private const float SUN_START_POS = -130;
    private const float SUN_END_POS = 130;
    private const int MinutesADay = 24 * 60;

    public Text dayTF;
    public Text timeTF;
    public Transform sunImg;

    /// <summary>The picture of the sun or the moon.</summary>
    public Image sky;
    public Picture sun, moon;

    private int cacheDay = -1;
    private int cacheMinute = -1;

    protected override void OnFrame()
    {
        var date = Current.Run.date;
        if (date.day != cacheDay)
        {
            cacheDay = date.day;
            dayTF.text = string.Format(QuillBoxFacade.I18N.GetText("Label_Day"), date.day + 1);
            HudMotion.Pop(dayTF.Transform);
            DelegateMgr.Instance.changeGameDataTime.Send();
        }

        var minute = date.hour * 60 + date.min;
        if (minute == cacheMinute) return;
        cacheMinute = minute;
        timeTF.text = $"{date.hour:d2}:{date.min:d2}";
        sky.picture = GameDateTime.IsDarkAt(date.hour) ? moon : sun;
        sunImg.LocalPosition = sunImg.LocalPosition with { X = float.Lerp(SUN_START_POS, SUN_END_POS, (float)minute / MinutesADay) };
    }
}
