namespace KeepTheLamp;

/// <summary>Updates, in each frame, what belongs to no scene, from the start of the program to its end.</summary>
public sealed class MainLoop : Component
{
    /// <summary>
    /// In seconds. A change of weapon that takes longer has got stuck. It is ended, since it keeps the hero from fighting.
    /// </summary>
    private const float LongestWeaponChange = 5;

    private readonly ErrorReports reports = new();
    private readonly AutoSave autoSave = new();
    private readonly Midnight midnight = new();
    private float untilNextAdvert;

    protected override void OnCreate()
    {
        Scenes.Keep(SceneObject);
        untilNextAdvert = GameVariable.AdUpdateInterval;
        Listen(App.Paused, OnPause);
        Listen(App.Quitting, LeaveFight);
    }

    protected override void OnStart() => Listen(Log.Received, reports.HandleMessage);

    // The hero's attack.
    protected override void OnFixedStep() => RealTaskFacade.Instance.FixedStep();

    protected override void OnFrame()
    {
        if (GameVariable.InvincibleTime > 0) GameVariable.InvincibleTime -= Time.Delta;
        AskForAdvert();
        ReleaseWeaponChange();
        HeroMgr.Instance.Update();
        GiftPackMgr.Instance.Update();
        ServerDataMgr.Instance.Update();
        autoSave.Update();
        midnight.Update();
    }

    private static void OnPause(bool isPaused)
    {
        // Saved now, since the player may not come back.
        if (isPaused) VoManger.instance.SaveWithScene();
    }

    /// <summary>Ends a fight of the story mode as lost when the window is closed.</summary>
    private static void LeaveFight()
    {
        if (Scenes.Current == GlobalConfig.SCENE_GAME) CombatMgr.Instance.BreakOff();
    }

    private void AskForAdvert()
    {
        if (untilNextAdvert < 0 && !GameVariable.IsHasLoadedAd && VoManger.instance.isAlreadyLogin)
        {
            untilNextAdvert = GameVariable.AdUpdateInterval;
            GameSDK.Instance.LoadAd();
        }
        untilNextAdvert -= Time.Delta;
    }

    private static void ReleaseWeaponChange()
    {
        if (GameVariable.IsChangeWeaponFinish || GameVariable.ChangeWeaponTick <= LongestWeaponChange)
        {
            GameVariable.ChangeWeaponTick += Time.Delta;
            return;
        }
        GameVariable.ChangeWeaponTick = 0;
        GameVariable.IsChangeWeaponFinish = true;
    }
}
