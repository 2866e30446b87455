namespace KeepTheLamp;

/// <summary>
/// What tells a pharmacy from a grocery, although both are made of the same rooms: a picture in the folder of a kind of building
/// takes the place of the common one with the same name.
/// </summary>
public static class OwnPictures
{
    public static void PutInto(SceneObject scenery, BuildingVo building)
    {
        // Behind the kind stands its level, as in "Apartment_2".
        var folder = $"Img/Building/{building.metaBuildingType.Split('_')[0]}/";
        foreach (var sprite in scenery.GetComponentsBelow<Sprite>())
        {
            if (sprite.image is { } common) sprite.image = Resources.Load<Picture>(folder + common.Name) ?? common;
        }
    }
}
