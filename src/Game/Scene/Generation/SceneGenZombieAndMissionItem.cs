namespace KeepTheLamp;

/// <summary>Puts the zombies into a new building, and hides a mission item in it.</summary>
public sealed class SceneGenZombieAndMissionItem(SceneGenDTO dto) : SceneGenBasic(dto)
{
    public void Generate()
    {
        var ranges = new List<DropRange>();
        foreach (var room in plan.tileRoomReferenceArray)
        {
            if (room != null && room.Find("RoomBase/ZombieDropArea") is { IsActiveSelf: true } area)
                ranges.Add(DropRange.Of(area.GetComponent<Collider>()!));
        }
        if (ranges.Count == 0) return;

        var building = MetaSceneGenerate.instance.GetBuildingInfoByID(plan.vo.metaBuildingType);
        CreateZombie(building, plan.vo.enemyValue, plan.actorRootTrans, AnyPlace);
        foreach (var id in plan.vo.dropMissionItemIDList)
        {
            ActiveSceneMissionItem.Drop(id, AnyPlace());
            Log.Info($"Create MissionItem {id} in room");
        }

        Vector2 AnyPlace() => GeneralUtils.GetRandomElementInList(ranges).GetRandomPos();
    }

    /// <summary>For the story mode, where each room has its own list of zombies.</summary>
    public void GenerateNew()
    {
        EntityMgr.Instance.Clear();
        foreach (var room in RoomRoot.GetComponentsBelow<RoomController>()) room.PlaceZombies();
    }

    /// <summary>
    /// Makes random zombies of this kind of building until its budget is used up. The last one may cost more than is left.
    /// </summary>
    public static void CreateZombie(MetaSceneGenerateBuildingInfo building, int budget, Transform actorRoot, Func<Vector2> anyPlace)
    {
        if (budget <= 0) return;

        // A kind that costs nothing would never use up the budget.
        var kinds = building.enemyIDList.Select(MetaActorConfig.instance.GetActorInfo).Where(kind => kind?.enemyValue > 0).ToList();
        while (budget > 0 && GeneralUtils.GetRandomElementInList(kinds) is { } kind)
        {
            budget -= kind.enemyValue;
            if (MetaPrefabPath.instance.GetTemplate(kind.prefabID) is not { } template) continue;

            var zombie = template.Copy(actorRoot.SceneObject, actorRoot.PointToLocal(anyPlace()));
            if (zombie.GetComponent<ZombieObjectHolder>() is { } holder) holder.RoomLevel = building.level;
            if (zombie.GetComponent<ZombieFacade>() is not { } plain) continue;
            plain.RoomLevel = building.level;
            plain.FirstTimeCreate();
        }
    }
}
