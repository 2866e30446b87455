namespace KeepTheLamp;

/// <summary>Makes a building from its records, as the player left it.</summary>
public sealed class SceneGenFromVo(SceneGenDTO dto) : SceneGenBasic(dto)
{
    /// <param name="name">The kind of building.</param>
    public void Generate(string name)
    {
        var isSafeHouse = name.Contains(SceneGeneratorFacade.SafeHouse);
        var doorPos = new List<Vector2>();
        foreach (var record in plan.vo.allActiveCreateStuffList.ToArray())
        {
            // Without a template nothing is made, but the record stays, since an update may bring the template back.
            if (MetaPrefabPath.instance.GetPath(record.prefabID) is not { } path) continue;
            if (GlobalConfig.IsSurvival && path.Contains(SceneGeneratorFacade.SafeHouse)) path += "_" + HouseNumber;

            var isDoor = path.Contains("Door");
            // A safe house brings its doors and stairs along. Elsewhere a door that was noted twice is made once.
            if (isSafeHouse && (isDoor || path.Contains("Stair"))) continue;
            if (isDoor && IsSecondDoorAt(record.posV3.AsVector2(), doorPos)) continue;

            if (QuillBoxFacade.RES?.GetRes<ObjectTemplate>(path, logError: true) is { } template) ReCreate(template, record);
        }
    }

    private static bool IsSecondDoorAt(Vector2 place, List<Vector2> doorPos)
    {
        var isSecond = doorPos.Exists(other => IsSamePlace(place, other));
        doorPos.Add(place);
        return isSecond;
    }

    private void ReCreate(ObjectTemplate template, BuildingStuffVoBasic record)
    {
        var thing = template.Copy(RoomRoot, plan.roomRootTrans.PointToLocal(record.posV3.AsVector2()));
        record.PutInPlace(thing.Transform);
        thing.GetComponent<ISceneActiveCreateStuff>()?.ReCreateByVo(record);
    }
}
