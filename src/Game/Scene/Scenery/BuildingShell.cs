namespace KeepTheLamp;

/// <summary>The outside of a building: roof, outer walls, foundation and entrances, for any size.</summary>
public sealed class BuildingShell : Component, IFitsBuilding
{
    private const float Tile = GlobalConfig.SCENE_ROOM_WIDTH, Storey = GlobalConfig.SCENE_ROOM_HEIGHT;

    /// <summary>The templates for one tile of the roof and of the foundation.</summary>
    public ObjectTemplate roof, foundation;

    /// <summary>The templates for the left end. At the right end they are mirrored.</summary>
    public ObjectTemplate side, corner, entrance;

    /// <summary>The things on the roof, one on each tile from left to right.</summary>
    public List<ObjectTemplate> roofThings = [];

    public void FitTo(BuildingVo building)
    {
        SceneObject.DestroyChildren();
        var floors = building.tileYNum - building.tileBasementNum;
        // A street has none, and a safe house brings its own.
        if (floors == 0 || GlobalConfig.IsDefenceNight || building.metaBuildingType.Contains(SceneGeneratorFacade.SafeHouse)) return;

        for (var x = 0; x < building.tileXNum; x++)
        {
            if (roofThings.Count > 0)
                roofThings[x % roofThings.Count].Copy(SceneObject, new Vector2((x + 0.5f) * Tile, floors * Storey));
            roof.Copy(SceneObject, new Vector2(x * Tile, floors * Storey));
            foundation.Copy(SceneObject, new Vector2(x * Tile, -building.tileBasementNum * Storey));
        }

        var rightEnd = building.tileXNum * Tile + 2 * SceneGenDoors.Inset;
        for (var floor = 0; floor < floors; floor++) PutAtBothEnds(floor == 0 ? entrance : side, floor, rightEnd);
        PutAtBothEnds(corner, floors, rightEnd);
        OwnPictures.PutInto(SceneObject, building);
    }

    private void PutAtBothEnds(ObjectTemplate piece, int floor, float rightEnd)
    {
        piece.Copy(SceneObject, new Vector2(0, floor * Storey));
        piece.Copy(SceneObject, new Vector2(rightEnd, floor * Storey)).Transform.LocalScale = new Vector2(-1, 1);
    }
}
