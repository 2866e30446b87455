namespace KeepTheLamp;

/// <summary>
/// Lets a pharmacy look different from a grocery, although both are made of the same rooms: a picture in the folder of a kind of building
/// replaces the common picture of the same name.
/// </summary>
public static class OwnPictures
{
    public static void PutInto(SceneObject scenery, BuildingVo building)
    {
        // The type is the kind and its level, as in "Apartment_2".
        var folder = $"Img/Building/{building.metaBuildingType.Split('_')[0]}/";
        foreach (var sprite in scenery.GetComponentsBelow<Sprite>())
        {
            if (sprite.image is { } common) sprite.image = Resources.Load<Picture>(folder + common.Name) ?? common;
        }
    }
}
