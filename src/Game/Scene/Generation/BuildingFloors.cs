namespace KeepTheLamp;

/// <summary>What everybody stands on. Each floor is one piece, so that no foot catches where two rooms meet.</summary>
public sealed class BuildingFloors : Component, IFitsBuilding
{
    /// <summary>Its collider is stretched from its place to the end of the building.</summary>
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
