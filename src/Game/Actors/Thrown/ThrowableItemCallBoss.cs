namespace KeepTheLamp;

/// <summary>The flare that calls the next boss. The camera shows how it rises. Every fifth one after the first doesn't work.</summary>
public sealed class ThrowableItemCallBoss : Component, IThrowableObject
{
    private const int DudEvery = 5;
    private const float WideSize = 10;
    private const float ZoomSeconds = 1;

    public ObjectTemplate SuccessEffect;
    public ObjectTemplate FailEffect;

    /// <summary>The place that the camera shows meanwhile.</summary>
    public Transform camTarget;

    private Camera mainCamera;
    private float usualSize;

    public SceneObject? thrower { get; set; }
    public float throwStrength => 2;
    public float torqueStrength => 0;

    private static DelegateMgr Events => DelegateMgr.Instance;

    protected override void OnActive()
    {
        mainCamera = Camera.Main!;
        usualSize = mainCamera.size;

        // Ended by the hero's death, since this and the dialog of his death would wait for each other.
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED), SceneObject.Destroy);

        var run = Current.Run;
        var isDud = run.forceCallBossTime > 0 && run.forceCallBossTime % DudEvery == 0;
        run.AddForceCallBossTime();
        // The boss is called at once, so that the flare isn't lost if the game is closed meanwhile.
        StartRoutine(Show(isDud ? null : BigMapSceneBossInitHelper.ForcePushNextBoss()));
    }

    // Gives the player the controls and the camera back in any case.
    protected override void OnInactive()
    {
        if (mainCamera != null) mainCamera.size = usualSize;
        FollowHero();
        HideControls(false);
        TakeCamera(false);
    }

    private static void HideControls(bool isHidden)
    {
        Events.onDisableUI.Send(isHidden);
        Events.onHideMianUI.Send(isHidden);
    }

    private static void TakeCamera(bool isTaken)
    {
        GameVariable.isOnCameraEffect = isTaken;
        Events.playCameraEffect.Send(isTaken);
    }

    private static void FollowHero()
    {
        if (Tools.Instance.GetPlayer() is { } hero) CameraFollow.Main?.FollowOnly(hero);
    }

    /// <param name="boss">The boss that is called; null for none.</param>
    private IEnumerator<Wait> Show(string? boss)
    {
        var isSuccess = boss != null;
        QBDialogManger.Instance.Clear();
        UIMgr.Instance.CloseAllUI();
        HideControls(true);
        yield return Wait.Seconds(1);

        TakeCamera(true);
        CameraFollow.Main!.FollowOnly(camTarget);
        GeneralUtils.QBCloneFromPool(isSuccess ? SuccessEffect : FailEffect, Transform.Position);
        SceneObject.Find("Look")!.SetActive(false);
        Play(isSuccess ? SoundManger.FX.FireWork_A : SoundManger.FX.FireWork_B);
        yield return Wait.Seconds(0.5f);

        Zoom(usualSize, WideSize);
        yield return Wait.Seconds(2);
        Play(isSuccess ? SoundManger.FX.FireWork_Success : SoundManger.FX.FireWork_Fail);
        yield return Wait.Seconds(3);
        if (boss != null)
        {
            BossBanner.Show(boss);
            yield return Wait.Seconds(3.5f);
        }

        Zoom(WideSize, usualSize);
        FollowHero();
        yield return Wait.Seconds(ZoomSeconds);
        SceneObject.Destroy();
    }

    private void Play(SoundManger.FX sound) => SoundManger.instance.PlayFX(sound, Transform.Position);

    private void Zoom(float from, float to) => _ = new Tween(this, ZoomSeconds, share => mainCamera.size = float.Lerp(from, to, share));
}
