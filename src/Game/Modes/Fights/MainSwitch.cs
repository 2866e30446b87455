namespace KeepTheLamp;

/// <summary>
/// The main switch of the power station, at the end of the story. When the boss lets go of its lever, that flies back into its place,
/// and the lights go on: first on the map of the city, then in the building.
/// </summary>
public sealed class MainSwitch : Component
{
    private const float FlightSeconds = 0.75f, FlightHeight = 1.6f, Turns = 2;
    private const float QuarterSeconds = 0.22f, LampSeconds = 0.07f, BrighteningSeconds = 1.5f;

    /// <summary>The lever in its place. Hidden at first.</summary>
    public SceneObject lever;

    /// <summary>Where current jumps over when the lever comes or goes.</summary>
    public Transform contacts;

    public ObjectTemplate sparks;

    /// <summary>The quarters of the city on the board, which light up one after the other.</summary>
    public SceneObject[] quarters = [];

    /// <summary>The light in the building until then.</summary>
    public Color dark;

    // Later than the camera, which begins with the light for the time of day.
    protected override void OnActive() => After(0, () => Camera.Main!.GetComponent<CameraLight>()!.ambient = dark);

    public void Spark() => GeneralUtils.QBCloneFromPool(sparks, contacts.Position);

    public void TakeBack(Vector2 from)
    {
        var (place, angle) = (lever.Transform.Position, lever.Transform.Angle);
        lever.SetActive(true);
        new Tween(this, FlightSeconds, share =>
        {
            var height = FlightHeight * 4 * share * (1 - share);
            lever.Transform.Position = Vector2.Lerp(from, place, share) + new Vector2(0, height);
            lever.Transform.Angle = angle + (1 - share) * Turns * 360;
        }).Then(() => StartRoutine(LightTheCity()));
    }

    // In real time, since the game stands still while it announces the victory.
    private IEnumerator<Wait> LightTheCity()
    {
        Spark();
        var camera = CameraFollow.Main!;
        camera.Shake();
        // The fight may have ended rooms away.
        camera.FollowOnly(contacts);
        SoundManger.instance.PlayFX(SoundManger.FX.PowerOn);
        var light = Camera.Main!.GetComponent<CameraLight>()!;
        new Tween(light, BrighteningSeconds, share => light.ambient = Color.Lerp(dark, Color.White, share)).Unscaled();

        foreach (var quarter in quarters)
        {
            quarter.SetActive(true);
            yield return Wait.RealSeconds(QuarterSeconds);
        }
        var lamps = SceneObject.FindAll<GameLightImg>();
        foreach (var lamp in lamps.OrderBy(lamp => Vector2.Distance(lamp.Transform.Position, Transform.Position)))
        {
            lamp.Interactive(isOn: true);
            yield return Wait.RealSeconds(LampSeconds);
        }
        var talks = SceneObject.FindAll<GameSceneLogic>().Single();
        yield return Wait.Until(() => !talks.HasMoreToSay);
        camera.FollowOnly(Tools.Instance.GetPlayer()!);
    }
}
