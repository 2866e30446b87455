namespace KeepTheLamp;

/// <summary>A whole safe house: cold and shuttered "Before" the hero moves in, lit and furnished "After".</summary>
public sealed class SceneSafeHouseRoom : SceneActiveCreateStuffBasic
{
    protected override void Initialize(bool isFirstTimeCreate)
    {
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.BUILDING_VO_SAFE_HOUSE_CHANGE, RefreshRoomDeco);
        RefreshRoomDeco();
    }

    protected override void OnDestroy()
    {
        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.BUILDING_VO_SAFE_HOUSE_CHANGE, RefreshRoomDeco);
    }

    private void RefreshRoomDeco()
    {
        SceneObject.Find("Before")?.SetActive(!Home.IsHere);
        SceneObject.Find("After")!.SetActive(Home.IsHere);
    }
}
