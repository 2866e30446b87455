namespace KeepTheLamp;

/// <summary>
/// The light in buildings: in the survival game it depends on the time, in the story mode on the place, and on
/// defence nights enough to see by.
/// </summary>
public sealed class CameraLightSwithFX : DayNightLight
{
    // The times of day in the table of places
    private const int StoryNight = 2, StoryEarlyMorning = 3, StoryDusk = 4;

    // The hours of the survival game at which the morning, the day, the dusk and the night begin
    private const int DAY_START = GameDateTime.Dawn, DAY_MID = 8, NIGHT_START = 17, NIGHT_MID = GameDateTime.Dusk;

    /// <summary>The light at night in the safe house.</summary>
    public Color safeHouseNight = Color.Parse("#5b4f6c");

    public Color defenceNight = Color.Parse("#b4b0d0");

    private float checkTick;

    public CameraLightSwithFX()
    {
        day = Color.White;
        nightFall = Color.Parse("#ecaa51");
        night = Color.Parse("#000000");
        dayBreak = Color.Parse("#acbfb9");
    }

    private static bool FollowsTheClock => GlobalConfig.IsSurvival;

    /// <summary>The time of day of the present place in the story mode. Without one in the table it is day.</summary>
    private static StateTime StoryTime => CombatMgr.Instance.GetCurrentCheckPointInfo()?.time switch
    {
        StoryNight => StateTime.Night,
        StoryEarlyMorning => StateTime.EarlyMorning,
        StoryDusk => StateTime.Dusk,
        _ => StateTime.Day,
    };

    public override StateTime GetStateTime() => Date.hour switch
    {
        >= DAY_START and < DAY_MID => StateTime.EarlyMorning,
        >= DAY_MID and < NIGHT_START => StateTime.Day,
        >= NIGHT_START and < NIGHT_MID => StateTime.Dusk,
        _ => StateTime.Night,
    };

    protected override void OnStart()
    {
        base.OnStart();
        if (Current.Map.IsInSafeHouse) night = safeHouseNight;
        if (GlobalConfig.IsDefenceNight) night = defenceNight;

        lastState = FollowsTheClock ? GetStateTime() : GlobalConfig.IsStoryMode ? StoryTime : StateTime.Night;
        mCameraLight.ambient = GetColorByState(lastState);
    }

    protected override void OnFrame()
    {
        checkTick += Time.Delta;
        if (checkTick <= 1f) return;

        checkTick = 0f;
        if (FollowsTheClock) CheckLight();
    }
}
