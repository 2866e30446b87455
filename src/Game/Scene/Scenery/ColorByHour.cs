namespace KeepTheLamp;

/// <summary>Colours its picture for the time of day that the camera's light shows. What has no colour for a time is gone then.</summary>
public sealed class ColorByHour : Component
{
    private const float FadeSeconds = 2f;

    public Color dayBreak = Color.Clear;
    public Color day = Color.Clear;
    public Color nightFall = Color.Clear;
    public Color night = Color.Clear;

    private SceneGraphic picture;
    private DayNightLight? light;
    private DayNightLight.StateTime shown;

    protected override void OnStart()
    {
        picture = GetComponent<SceneGraphic>()!;
        picture.ambient = 0;
        picture.color = day;
        light = Camera.Main?.GetComponent<DayNightLight>();
    }

    protected override void OnLateFrame()
    {
        if (light == null || light.State == shown) return;

        var isFirstLook = shown == DayNightLight.StateTime.Null;
        shown = light.State;
        if (isFirstLook) picture.color = ColorNow();
        else FadeTo(ColorNow());
    }

    private void FadeTo(Color next)
    {
        var last = picture.color;
        // The clear colour is transparent black. Fading from or to it would darken the picture, so the other end's hue is used.
        var (from, to) = (last.A > 0 ? last : next.WithAlpha(0), next.A > 0 ? next : last.WithAlpha(0));
        new Tween(picture, FadeSeconds, share => picture.color = Color.Lerp(from, to, share)).Ease(Ease.Linear);
    }

    private Color ColorNow() => shown switch
    {
        DayNightLight.StateTime.EarlyMorning => dayBreak,
        DayNightLight.StateTime.Day => day,
        DayNightLight.StateTime.Dusk => nightFall,
        _ => night,
    };
}
