namespace KeepTheLamp;

/// <summary>A house that is the player's, with its lamp on, or that could be.</summary>
public sealed class BigMapSafeHouseIcon : BigMapBuildingIconBasic
{
    public Sprite emptyIcon, fullIcon;
    public SceneObject lamplight;

    protected override Sprite Icon => mVo.isSetAsSafeHouse ? fullIcon : emptyIcon;

    protected override void Refresh()
    {
        base.Refresh();
        emptyIcon.SceneObject.SetActive(!mVo.isSetAsSafeHouse);
        fullIcon.SceneObject.SetActive(mVo.isSetAsSafeHouse);
        lamplight.SetActive(mVo.isSetAsSafeHouse);
    }
}
