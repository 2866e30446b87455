namespace KeepTheLamp;

/// <summary>Base of the lights that change with the time of day.</summary>
public abstract class DayNightLight : Component
{
    private const float FadeSeconds = 2f;

    public Color day;
    public Color nightFall;
    public Color night;
    public Color dayBreak;

    protected CameraLight cameraLight;
    protected StateTime lastState;
    private bool isChanging;

    public enum StateTime { Null, EarlyMorning, Day, Dusk, Night }

    /// <summary>The time of day that the light shows or is changing to.</summary>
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

    /// <summary>Sets the light for the present time. In the morning, a message greets the player.</summary>
    public void CheckLight()
    {
        var state = GetStateTime();
        if (isChanging || state == lastState) return;

        if (lastState == StateTime.Night) SoundManger.instance.PlayFX(SoundManger.FX.NewDay);
        SwitchColor(state);
        lastState = state;
    }

    public void SwitchColor(StateTime state)
    {
        isChanging = true;
        var (from, to) = (cameraLight.ambient, GetColorByState(state));
        new Tween(cameraLight, FadeSeconds, share => cameraLight.ambient = Color.Lerp(from, to, share))
            .Ease(Ease.Linear)
            .Then(() => isChanging = false);
    }

    protected override void OnStart() => cameraLight = GetComponent<CameraLight>()!;
}
