namespace KeepTheLamp;

/// <summary>The light of the world map and the street, with longer days than <see cref="CameraLightSwithFX"/>.</summary>
public sealed class ChangeCameraLightByGameTime : DayNightLight
{
    private const int MorningBegins = GameDateTime.Dawn, DayBegins = 6, DuskBegins = 19, NightBegins = GameDateTime.Dusk;

    private int lastSecond = -1;

    public override StateTime GetStateTime() => Date.hour switch
    {
        >= MorningBegins and < DayBegins => StateTime.EarlyMorning,
        >= DayBegins and < DuskBegins => StateTime.Day,
        >= DuskBegins and < NightBegins => StateTime.Dusk,
        _ => StateTime.Night,
    };

    protected override void OnFrame()
    {
        if (Date.secondFromStart == lastSecond) return;

        lastSecond = Date.secondFromStart;
        CheckLight();
    }
}
