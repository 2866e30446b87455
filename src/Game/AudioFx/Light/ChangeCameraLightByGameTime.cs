namespace KeepTheLamp;

/// <summary>The light of the world map and the street, with longer days than <see cref="CameraLightSwithFX"/>.</summary>
public sealed class ChangeCameraLightByGameTime : DayNightLight
{
    // The hours at which the morning, the day, the dusk and the night begin
    private const int NIGHT_END = GameDateTime.Dawn, DAY_START = 6, DAY_END = 19, NIGHT_START = GameDateTime.Dusk;

    private int mLastCheckSecond = -1;

    public override StateTime GetStateTime() => Date.hour switch
    {
        >= NIGHT_END and < DAY_START => StateTime.EarlyMorning,
        >= DAY_START and < DAY_END => StateTime.Day,
        >= DAY_END and < NIGHT_START => StateTime.Dusk,
        _ => StateTime.Night,
    };

    protected override void OnFrame()
    {
        if (Date.secondFromStart == mLastCheckSecond) return;

        mLastCheckSecond = Date.secondFromStart;
        CheckLight();
    }
}
