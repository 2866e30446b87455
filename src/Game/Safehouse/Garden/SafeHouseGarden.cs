/*
 * Shows a garden bed and opens the dialog that suits its state. The state lives in the run's
 * GardenVo, looked up by index, and this component only mirrors it. OnStart records the first
 * look; later both the change message and a repeating timer call RefreshDisplay, which plays the
 * repair effect once or goes straight to DoRefreshDisplay.
 */
namespace KeepTheLamp;

/// <summary>A garden bed in the yard of the safe house.</summary>
public sealed class SafeHouseGarden : Component, IInteractiveable
{
    private const float SecondsBetweenLooks = 2;
    private const float SecondsToRepair = 1;

    public int index;
    public Sprite look;
    public SceneObject ripeGlow;
    public ObjectTemplate? RepairFXPrefab;

    private bool wasFixed;

    public float InteractiveRange => 1.39f;

    public bool IsPlayUseInteractiveItemAnimation => false;

    public GardenVo Plot => Current.Run.GetOrCreateGardenVo(index);

    public void Interactive(SceneObject user)
    {
        // A bed in use skips the refusal, so a crop can be looked at or harvested even when the
        // home refuses new work.
        if (!Plot.isDuringUse && Home.RefusesWork()) return;

        // The order counts: a broken bed is caught first, then an empty one, and what remains is
        // growing or ripe.
        QBDialogManger.Instance.PopDialog(Plot switch
        {
            { isAlreadyFixed: false } => DialogConfig.FixGardenDialog,
            { isDuringUse: false } => DialogConfig.GardenPlantDialog,
            _ => DialogConfig.GardenHarvestDialog,
        }, index);
    }

    protected override void OnCreate()
    {
        // Nothing is sown in a city that is won, since the hero soon flies on.
        if (GameVariable.FinishGame) SceneObject.SetActive(false);
    }

    protected override void OnActive() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GAME_VO_GARDEN_VO_CHANGE), RefreshDisplay);

    protected override void OnStart()
    {
        if (GlobalConfig.IsDefenceNight) SceneObject.Find("IconMark")?.SetActive(false);
        wasFixed = Plot.isAlreadyFixed;
        // Set before the first refresh, which then finds the picture unchanged and skips the
        // springing animation.
        look.image = GardenArt.Of(Plot);
        DoRefreshDisplay();
        // Crops grow with time alone and send no message, so the bed has to look for itself.
        Repeat(SecondsBetweenLooks, SecondsBetweenLooks, RefreshDisplay);
    }

    private void RefreshDisplay()
    {
        if (!wasFixed && Plot.isAlreadyFixed) PlayRepairFX();
        else DoRefreshDisplay();
    }

    private void PlayRepairFX()
    {
        // Set at once, so the next refresh does not start the effect again.
        wasFixed = true;
        RepairFXPrefab?.Copy(SceneObject, Vector2.Zero).GetComponent<Animator>()?.Play("RepairAnimation2");
        After(SecondsToRepair, DoRefreshDisplay);
    }

    private void DoRefreshDisplay()
    {
        ripeGlow.SetActive(Plot.isDuringUse && Plot.IsAlreadyFinish());
        // The glow above is updated in any case; the picture and its animation only when a
        // different picture exists.
        if (GardenArt.Of(Plot) is not { } picture || picture == look.image) return;

        look.image = picture;
        // Ends an earlier spring, which would otherwise go on scaling against the new one.
        look.Transform.KillTweens();
        look.Transform.LocalScale = new Vector2(1, 0.7f);
        look.Transform.TweenScale(1, seconds: 0.4f).Ease(Ease.OutBack).Unscaled();
    }
}
