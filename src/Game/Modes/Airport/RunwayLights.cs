namespace KeepTheLamp;

/// <summary>Shows how far the fight has come: the lights below it come on, one by one, as those who count fall.</summary>
public sealed class RunwayLights : FinalFightListener
{
    private const float WarmingSeconds = 0.5f;

    /// <summary>Each has a "Light" that is off.</summary>
    public SceneObject[] lamps = [];

    /// <summary>Comes on with the switch.</summary>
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
