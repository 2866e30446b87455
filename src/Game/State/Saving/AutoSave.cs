namespace KeepTheLamp;

/// <summary>
/// Saves the game by itself while it is played, so that a crash, a power cut or an empty battery costs half a minute at most.
/// </summary>
internal sealed class AutoSave
{
    private const float LongestGap = 30;

    /// <summary>
    /// When a window stops the clock, nobody sees a stutter. So the game is saved then if the last save is this many seconds old.
    /// </summary>
    private const float GapBeforeStandstill = 10;

    private float sinceLast;
    private string? scene;
    private bool stoodStill;

    /// <summary>Saves if it is time to. Called every frame.</summary>
    public void Update()
    {
        sinceLast += Time.RealDelta;
        var standsStill = Time.Scale == 0;
        var isStopping = standsStill && !stoodStill;
        stoodStill = standsStill;
        if (!SceneMgr.Instance.IsCombateScene()) return;

        // A new scene is saved at once: nobody can leave the game to find something better there.
        if (scene == Scenes.Current && sinceLast < (isStopping ? GapBeforeStandstill : LongestGap)) return;

        (sinceLast, scene) = (0, Scenes.Current);
        VoManger.instance.SaveWithScene();
    }
}
