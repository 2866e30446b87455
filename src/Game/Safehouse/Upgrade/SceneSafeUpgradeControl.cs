namespace KeepTheLamp;

/// <summary>
/// The scene in which the house grows: the camera steps back until all of it is seen, and behind dust and a flash the house is built anew.
/// All is paid and saved before it begins. It stands on the house's parent, which outlives the old house.
/// </summary>
public sealed class SceneSafeUpgradeControl : Component
{
    private const string BuildersEffect = "anquanwui_shengji";

    /// <summary>What the camera shows above the roof and below the lowest floor, in units.</summary>
    private const float Above = 7.2f, Below = 1.8f;
    private const float SecondsOfZoom = 1;

    public void RoomUpgradeLogic(ObjectTemplate? effectTemplate, Transform bottomCenter, SafeZoneInfo? reached, bool needShowCannon)
    {
        if (effectTemplate == null) return;

        DelegateMgr.Instance.upGradeSafehouse.Send(true);
        var effect = effectTemplate.Copy();
        effect.Transform.Position = bottomCenter.Position;
        var ridge = bottomCenter.SceneObject.Find("Ridge")!.Transform.LocalPosition;
        effect.Find("Top")!.Transform.LocalPosition = ridge;
        var isByAir = effect.Name != BuildersEffect;
        SoundManger.instance.PlayFX(isByAir ? SoundManger.FX.SafeHouseUp2 : SoundManger.FX.SafeHouseUp1);
        StartRoutine(Rebuild(effect, ridge.Y, isByAir, reached, needShowCannon));
    }

    /// <param name="reached">The new level; null when the hero only moves in.</param>
    private IEnumerator<Wait> Rebuild(SceneObject effect, float roof, bool isByAir, SafeZoneInfo? reached, bool needShowCannon)
    {
        var follow = CameraFollow.Main!;
        var (usualSize, aim, window) = (Camera.Main!.size, follow.aim, follow.window);
        QBDialogManger.Instance.Clear();
        UIMgr.Instance.CloseAllUI();
        DelegateMgr.Instance.onDisableUI.Send(true);
        follow.window = Vector2.Zero;
        ShowWhole(effect.Transform, roof);
        yield return Wait.Seconds(isByAir ? 4 : 1.5f);

        if (FlashEffect.Instance != null) FlashEffect.Instance.playEffect(0.5f, 1.5f, 1);
        yield return Wait.Seconds(1);

        CreateNewHouse();
        yield return Wait.Seconds(2);

        follow.window = window;
        ZoomTo(usualSize, aim);
        ChangeCameraTarget(Tools.Instance.GetPlayer());
        // Only the last house comes by air with new platforms. The camera shows the first two of them, 5 and 6.
        if (needShowCannon) ChangeCameraTarget(isByAir ? Platform(5) : NewestPlatform(below: 1, above: 3));
        yield return Wait.Seconds(SecondsOfZoom);

        effect.Destroy();
        if (needShowCannon)
        {
            yield return Wait.Seconds(isByAir ? 1 : 2);
            ChangeCameraTarget(isByAir ? Platform(6) : NewestPlatform(below: 2, above: 4));
            yield return Wait.Seconds(2);
            ChangeCameraTarget(Tools.Instance.GetPlayer());
            if (!isByAir) yield return Wait.Seconds(1);
        }
        DelegateMgr.Instance.upGradeSafehouse.Send(false);
        yield return Wait.Seconds(1);

        DelegateMgr.Instance.onDisableUI.Send(false);
        if (reached != null) OnShowTutorialDialog(reached);
    }

    private static void ShowWhole(Transform house, float roof)
    {
        var cellar = Home.Level.RoomData[3] * GlobalConfig.SCENE_ROOM_HEIGHT;
        var height = Below + cellar + roof + Above;
        ZoomTo(height / 2, new Vector2(0, 0.5f - (Below + cellar) / height));
        ChangeCameraTarget(house);
    }

    private static void ZoomTo(float size, Vector2 aim)
    {
        var (camera, follow) = (Camera.Main!, CameraFollow.Main!);
        camera.TweenValue(() => camera.size, value => camera.size = value, size, SecondsOfZoom).Ease(Ease.Linear);
        camera.TweenValue(() => follow.aim, value => follow.aim = value, aim, SecondsOfZoom).Ease(Ease.Linear);
    }

    private void CreateNewHouse()
    {
        DFGameMgr.Instance.PlatForms.Clear();
        DelegateMgr.Instance.clearSafeHouseRoadBloke.Send();
        // Everything in the building is removed, not only the house, since all of it is made again from its records.
        SceneObject.DestroyChildren();
        foreach (var thing in SceneObject.FindAll<SceneActiveCreateStuffBasic>()) thing.SceneObject.Destroy();
        SceneGeneratorFacade.instance.GenerateBuildingFromVo();
    }

    private static Transform? Platform(int index) => DFGameMgr.Instance.PlatForms.GetValueOrDefault(index);

    /// <summary>The platform to show: that on the balcony, unless there is none, or only the one below has a cannon.</summary>
    private static Transform? NewestPlatform(int below, int above) =>
        IsArmed(below) && !IsArmed(above) ? Platform(below) : Platform(above) ?? Platform(below);

    private static bool IsArmed(int platform) => !string.IsNullOrEmpty(DFServerDataMgr.Instance.GetWeaponId(platform));

    private static void ChangeCameraTarget(Transform? target)
    {
        if (target != null) CameraFollow.Main!.FollowOnly(target);
    }

    private static void OnShowTutorialDialog(SafeZoneInfo reached)
    {
        if (reached.Dialogue.Length > 0 && !Current.Run.IsHaveTalkHistory(reached.Dialogue))
        {
            Tools.Instance.OpenGameTalkDialog(reached.Dialogue);
            DefendGuideMgr.Instance.AddDelayAfterTalkID(DefendGuideEntryType.HouseUpgradeAfterTalk, reached.level);
        }
        else DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.HouseUpgradeAfterTalk, reached.level);
    }
}
