namespace KeepTheLamp;

/// <summary>
/// Shows the progress of the airport fight: with the killed zombies that count, the lights of the runway go on one by one.
/// </summary>
public sealed class RunwayLights : FinalFightListener
{
    private const float WarmingSeconds = 0.5f;

    /// <summary>The lamps. Each has a child "Light", which is off at first.</summary>
    public SceneObject[] lamps = [];

    /// <summary>The light that goes on when the fight begins.</summary>
    public SceneObject? pilot;

    private int lit;

    protected override void OnFightStart()
    {
        if (pilot != null) pilot.SetActive(true);
    }

    protected override void OnLateFrame()
    {
        var fight = AirMgr.Instance;
        var due = lamps.Length * (fight.BossCount - fight.LeftBossCount) / fight.BossCount;
        while (lit < Math.Min(due, lamps.Length)) Light(lamps[lit++].Find("Light")!);
    }

    private static void Light(SceneObject light)
    {
        ButtonEvents.Play(SoundManger.FX.LightSwitch);
        light.SetActive(true);
        light.Transform.LocalScale = Vector2.Zero;
        light.Transform.TweenScale(1, WarmingSeconds).Ease(Ease.OutBack).Unscaled();
    }
}
