namespace KeepTheLamp;

/// <summary>The light of the world map and the street, with longer days than <see cref="CameraLightSwithFX"/>.</summary>
public sealed class ChangeCameraLightByGameTime : DayNightLight
{
    private const int MorningEnds = 6, DuskBegins = 19;

    private int mLastCheckSecond = -1;

    public override StateTime GetStateTime() => Date.hour switch
    {
        var hour when GameDateTime.IsDarkAt(hour) => StateTime.Night,
        < MorningEnds => StateTime.EarlyMorning,
        < DuskBegins => StateTime.Day,
        _ => StateTime.Dusk,
    };

    protected override void OnFrame()
    {
        if (Date.secondFromStart == mLastCheckSecond) return;

        mLastCheckSecond = Date.secondFromStart;
        CheckLight();
    }
}
