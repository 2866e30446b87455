namespace KeepTheLamp;

/// <summary>Builds the city of the run when the map opens.</summary>
public sealed class BigMapStartHelper : Component
{
    public Transform sceneRoot;

    protected override void OnStart()
    {
        foreach (var building in Current.Map.allBuildingVoList) AddIcon(building);
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.BigMap);
        Current.Map.FirstHouse = null;
        VoManger.instance.Save();
        ServerDataMgr.Instance.RpgAuthenticationItem(ServerDataMgr.SurvivalReward);
    }

    private void AddIcon(BuildingVo building)
    {
        var name = MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType).prefab;
        var path = $"{GlobalConfig.BIG_MAP_BUILDING_PREFAB_FOLDER_PATH}/{name}";
        if (QuillBoxFacade.RES?.GetRes<ObjectTemplate>(path, logError: true) is not { } template) return;

        var icon = template.Copy<BigMapBuildingIconBasic>(sceneRoot.SceneObject);
        icon.SceneObject.Name = name;
        icon.Initialize(building);
    }
}
