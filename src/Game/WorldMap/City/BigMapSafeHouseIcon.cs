namespace KeepTheLamp;

/// <summary>The player's safe house on the map, with its lamp on, or another house that could become it.</summary>
public sealed class BigMapSafeHouseIcon : BigMapBuildingIconBasic
{
    public Sprite emptyIcon, fullIcon;
    public SceneObject lamplight;

    protected override Sprite Icon => building.isSetAsSafeHouse ? fullIcon : emptyIcon;

    protected override void Refresh()
    {
        base.Refresh();
        emptyIcon.SceneObject.SetActive(!building.isSetAsSafeHouse);
        fullIcon.SceneObject.SetActive(building.isSetAsSafeHouse);
        lamplight.SetActive(building.isSetAsSafeHouse);
    }
}
