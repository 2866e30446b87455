namespace KeepTheLamp;

/// <summary>Gives a picture another colour for each time of day. Without a colour for a time, it is invisible then.</summary>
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
        // The colour for "invisible" is a transparent black. Fading to it would darken the picture, so the other colour is made transparent
        // instead.
        var (from, to) = (last.A > 0 ? last : next.WithAlpha(0), next.A > 0 ? next : last.WithAlpha(0));
        var seconds = from.A > 0 && to.A > 0 ? FadeSeconds : FadeSeconds / 2;
        // What appears waits until the rest is gone, or the low and the high sun would stand in the sky together.
        new Tween(picture, seconds, share => picture.color = Color.Lerp(from, to, share))
            .Ease(Ease.Linear).Delay(from.A > 0 ? 0 : FadeSeconds / 2);
    }

    private Color ColorNow() => shown switch
    {
        DayNightLight.StateTime.EarlyMorning => dayBreak,
        DayNightLight.StateTime.Day => day,
        DayNightLight.StateTime.Dusk => nightFall,
        _ => night,
    };
}
