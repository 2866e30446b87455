namespace KeepTheLamp;

/// <summary>Longer days than those of <see cref="CameraLightSwithFX"/>, for places that are seen from afar.</summary>
public sealed class ChangeCameraLightByGameTime : DayNightLight
{
    public const int DAY_START = 6, DAY_END = 20, NIGHT_START = 21, NIGHT_END = 5;

    private int mLastCheckSecond = -1;

    public override StateTime GetStateTime() => Date.hour switch
    {
        NIGHT_END => StateTime.EarlyMorning,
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
