namespace KeepTheLamp;

/// <summary>Changes the light of its camera with the hours of the game.</summary>
public abstract class DayNightLight : Component
{
    private const float FadeSeconds = 2f;

    public Color day;
    public Color nightFall;
    public Color night;
    public Color dayBreak;

    protected CameraLight mCameraLight;
    protected StateTime lastState;
    private bool mIsDuringChange;

    public enum StateTime { Null, EarlyMorning, Day, Dusk, Night }

    /// <summary>The time of day that it shows, or is changing to.</summary>
    public StateTime State => lastState;

    protected static GameDateTime Date => Current.Run.date;

    public abstract StateTime GetStateTime();

    public Color GetColorByState(StateTime state) => state switch
    {
        StateTime.EarlyMorning => dayBreak,
        StateTime.Day => day,
        StateTime.Dusk => nightFall,
        _ => night,
    };

    /// <summary>Follows the clock, with a greeting for everybody who has made it through the night.</summary>
    public void CheckLight()
    {
        var state = GetStateTime();
        if (mIsDuringChange || state == lastState) return;

        if (lastState == StateTime.Night) SoundManger.instance.PlayFX(SoundManger.FX.NewDay);
        SwitchColor(state);
        lastState = state;
    }

    public void SwitchColor(StateTime state)
    {
        mIsDuringChange = true;
        var (from, to) = (mCameraLight.ambient, GetColorByState(state));
        new Tween(mCameraLight, FadeSeconds, share => mCameraLight.ambient = Color.Lerp(from, to, share))
            .Ease(Ease.Linear)
            .Then(() => mIsDuringChange = false);
    }

    protected override void OnStart() => mCameraLight = GetComponent<CameraLight>()!;
}
