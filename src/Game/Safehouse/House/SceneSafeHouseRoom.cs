namespace KeepTheLamp;

/// <summary>The whole safe house as one room. Its child "Before" is shown until the hero moves in, "After" from then on.</summary>
public sealed class SceneSafeHouseRoom : SceneActiveCreateStuffBasic
{
    /// <summary>The effect that hides the house while it is built anew.</summary>
    public ObjectTemplate? upgradeprefab;

    public Transform Bottoncenterpoint;

    protected override void Initialize(bool isFirstTimeCreate)
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.BUILDING_VO_SAFE_HOUSE_CHANGE), RefreshRoomDeco);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.SAFE_HOUSE_UPGRADE), Showupgrade);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE), MoveHouse);
        RefreshRoomDeco();
    }

    private void RefreshRoomDeco()
    {
        SceneObject.Find("Before")?.SetActive(!Home.IsHere);
        SceneObject.Find("After")!.SetActive(Home.IsHere);
    }

    // When this is called, the new level isn't saved yet.
    private void Showupgrade()
    {
        var level = PrestigeItemMgr.Instance.HouseLevel;
        var (old, next) = (DefendConfig.Instance.GetSafeZoneInfo(level)!, DefendConfig.Instance.GetSafeZoneInfo(level + 1)!);
        BuildAnew(next, needShowCannon: old.house != next.house);
    }

    private void MoveHouse() => BuildAnew(reached: null, needShowCannon: false);

    private void BuildAnew(SafeZoneInfo? reached, bool needShowCannon) =>
        SceneObject.GetComponentAbove<SceneSafeUpgradeControl>()?.RoomUpgradeLogic(
            upgradeprefab, Bottoncenterpoint, reached, needShowCannon);
}
