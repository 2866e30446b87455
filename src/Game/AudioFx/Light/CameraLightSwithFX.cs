namespace KeepTheLamp;

/// <summary>
/// The light in buildings: in the survival game it depends on the time, in the story mode on the place, and on
/// defence nights enough to see by.
/// </summary>
public sealed class CameraLightSwithFX : DayNightLight
{
    // The times of day in the table of places
    private const int StoryNight = 2, StoryEarlyMorning = 3, StoryDusk = 4;

    private const int MorningBegins = GameDateTime.Dawn, DayBegins = 8, DuskBegins = 17, NightBegins = GameDateTime.Dusk;

    /// <summary>The light at night in the safe house.</summary>
    public Color safeHouseNight = Color.Parse("#5b4f6c");

    public Color defenceNight = Color.Parse("#b4b0d0");

    private float sinceLastCheck;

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
        >= MorningBegins and < DayBegins => StateTime.EarlyMorning,
        >= DayBegins and < DuskBegins => StateTime.Day,
        >= DuskBegins and < NightBegins => StateTime.Dusk,
        _ => StateTime.Night,
    };

    protected override void OnStart()
    {
        base.OnStart();
        if (Current.Map.IsInSafeHouse) night = safeHouseNight;
        if (GlobalConfig.IsDefenceNight) night = defenceNight;

        lastState = FollowsTheClock ? GetStateTime() : GlobalConfig.IsStoryMode ? StoryTime : StateTime.Night;
        cameraLight.ambient = GetColorByState(lastState);
    }

    protected override void OnFrame()
    {
        sinceLastCheck += Time.Delta;
        if (sinceLastCheck <= 1f) return;

        sinceLastCheck = 0f;
        if (FollowsTheClock) CheckLight();
    }
}
