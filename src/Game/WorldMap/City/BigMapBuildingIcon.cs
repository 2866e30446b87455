namespace KeepTheLamp;

/// <summary>A building to search, with skulls for its danger and a tick once it is empty.</summary>
public sealed class BigMapBuildingIcon : BigMapBuildingIconBasic
{
    public Sprite buildingIcon;
    public SceneObject? finishIcon;

    /// <summary>The skulls for each level of danger, from the first.</summary>
    public SceneObject[] starGroupArray = [];

    protected override Sprite Icon => buildingIcon;

    protected override void Refresh()
    {
        base.Refresh();
        if (finishIcon != null) finishIcon.SetActive(building.discoveredRate > 99);

        var level = MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType).level;
        for (var i = 0; i < starGroupArray.Length; i++)
        {
            starGroupArray[i].SetActive(level == i + 1);
            starGroupArray[i].GetComponent<SortingGroup>()!.tint = buildingIcon.color;
        }
    }
}
