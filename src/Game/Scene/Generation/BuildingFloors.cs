namespace KeepTheLamp;

/// <summary>
/// The floors of a building on which the actors stand. Each is one piece, so that no actor gets stuck where two rooms meet.
/// </summary>
public sealed class BuildingFloors : Component, IFitsBuilding
{
    /// <summary>The template of a floor. Its collider is stretched to the end of the building.</summary>
    public ObjectTemplate slab;

    public void FitTo(BuildingVo building)
    {
        SceneObject.DestroyChildren();
        var roof = building.tileYNum - building.tileBasementNum;
        for (var floor = -building.tileBasementNum; floor <= roof; floor++)
        {
            // The ground floor is a part of the street.
            if (floor == 0) continue;

            var piece = slab.Copy(SceneObject, SceneGenDTO.PlaceOf(0, floor)).GetComponent<BoxCollider>()!;
            piece.size = piece.size with { X = building.tileXNum * GlobalConfig.SCENE_ROOM_WIDTH + piece.size.Y };
            piece.offset = piece.offset with { X = piece.size.X / 2 };
        }
    }
}
