namespace KeepTheLamp;

/// <summary>A whole safe house: cold and shuttered "Before" the hero moves in, lit and furnished "After".</summary>
public sealed class SceneSafeHouseRoom : SceneActiveCreateStuffBasic
{
    /// <summary>What hides the house while it is built anew.</summary>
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

    // The news comes before the new level is written down.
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
