namespace KeepTheLamp;

/// <summary>The plan over the fireplace, which opens the house screen. Only larger houses have it.</summary>
public sealed class HouseMapStuff : HouseFitting
{
    public const int FirstHouse = 2;

    private const float SecondsOfSweep = 3;

    private static readonly Vector2 sweep = new(0.3f, 0.2f);

    public SceneObject MagnifierObj;

    public override void Interactive(SceneObject user) => UIMgr.Instance.Open<SafeHouseInfoUI>();

    protected override void OnStart()
    {
        var glass = MagnifierObj.Transform;
        glass.LocalPosition = -sweep;
        glass.TweenLocalX(sweep.X, SecondsOfSweep).Ease(Ease.Linear).Rounds(-1, swingBack: true);
        glass.TweenLocalY(sweep.Y, SecondsOfSweep).Ease(Ease.Linear).Rounds(-1, swingBack: true).Delay(SecondsOfSweep / 2);
        // The level is only looked at here: a new level builds the whole house anew.
        SceneObject.SetActive(GlobalConfig.IsSurvival && Home.Level.house >= FirstHouse);
    }
}
