namespace KeepTheLamp;

/// <summary>
/// The card of a building: what it is, how dangerous, and which loot it holds. Houses that can become the safe house show no loot.
/// </summary>
public sealed class BigMapBuildingInfoDialog : BigMapTripDialog, IShow<BigMapLogicManger, BuildingVo>
{
    public Text buildingNameTF, buildingDescTF, finishPercentTF, goTF;
    public Image buildingBigIcon;
    public Image? searched;
    public ItemDisplayIcon[] allIconArray = [];

    /// <summary>One for each level of danger.</summary>
    public SceneObject[] stars = [];

    public void OnShow(BigMapLogicManger logicManger, BuildingVo building)
    {
        var row = MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType);
        buildingNameTF.text = BigMapUtils.NameOf(building);
        buildingDescTF.text = Say(row.ID + "_Desc");
        var picture = building.isSetAsSafeHouse ? "Home" : row.bigIcon;
        buildingBigIcon.picture = QuillBoxFacade.RES?.GetRes<Picture>("Img/BigMap/BuildingBigIcon/" + picture, logError: true);
        finishPercentTF.text = row.buildingType switch
        {
            BUILDING_TYPE.SAFE_HOUSE => building.isSetAsSafeHouse ? StateOfHome() : Say("Dialog_BuildingInfo_04"),
            BUILDING_TYPE.NPC_BUILDING => "",
            _ => string.Format(Say("Dialog_BuildingInfo_02"), Percent(building.discoveredRate)),
        };
        if (searched != null) searched.fillAmount = building.discoveredRate / 100f;
        for (var i = 0; i < allIconArray.Length; i++) allIconArray[i].Refresh(row.dropItemList.ElementAtOrDefault(i));
        for (var i = 0; i < stars.Length; i++) stars[i].SetActive(i < row.level);

        var price = ShowTrip(logicManger, building.Tile);
        goTF.text = Say(price.Steps > 0 ? "BigMapTrip_SetOut" : "BigMapTrip_GoIn");
    }

    public void OnClickGoBtn() => SetOut();

    /// <summary>When the next defence night is due, or only that the lamp is on if none comes.</summary>
    private static string StateOfHome()
    {
        if (GameVariable.FinishGame || Current.Run.NextDefendDay is not { } day) return Say("Dialog_BuildingInfo_05");

        var words = day == Current.Run.date.day ? "Dialog_BuildingInfo_NightToday" : "Dialog_BuildingInfo_Night";
        return string.Format(Say(words), GameDateTime.NumberOf(day));
    }

    private static string Percent(int searched) => searched == 100 ? "<color=green>100%</color>" : $"{searched}%";
}
