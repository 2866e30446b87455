namespace KeepTheLamp;

/// <summary>Puts doors between the rooms and at both ends of the ground floor, and walls at the ends of all other floors.</summary>
public sealed class SceneGenDoors(SceneGenDTO dto) : SceneGenBasic(dto)
{
    private const string Door = "DoorLeft";
    private const string Wall = "RoomBlock";

    /// <summary>A door stands this far to the right of its tile's edge.</summary>
    public const float Inset = 0.234f;

    private static readonly Vector2 inset = new(Inset, 0);

    public void Generate()
    {
        for (var x = 1; x < plan.tileXNum; x++)
        {
            foreach (var floor in plan.Floors.Where(floor => TryToGetRoomByTile(x, floor) != null)) PutLeftOf(x, floor, Door);
        }
        foreach (var floor in plan.Floors)
        {
            PutLeftOf(0, floor, floor == 0 ? Door : Wall);
            PutLeftOf(plan.tileXNum, floor, floor == 0 ? Door : Wall);
        }
    }

    /// <summary>Takes over the doors of the safe house's template. They are matched with their records by their places.</summary>
    public void FindDefendBuild()
    {
        var records = plan.vo.allActiveCreateStuffList.FindAll(record => plan.vo.isAlreadyGenerate && record.prefabID.Contains("Door"));
        foreach (var fitting in HouseFittings(GlobalConfig.TAG_DOOR))
        {
            if (fitting.GetComponent<SceneActiveCreateStuffBasic>() is not { } door) continue;

            if (records.Find(record => IsSamePlace(record.posV3.AsVector2(), door.Transform.Position)) is { } known)
                door.ReCreateByVo(known);
            else door.FirstTimeCreate();
        }
        // The garden, and the gong that begins a defence night
        RoomRoot.Find($"Safehouse_{HouseNumber}/Hide")?.SetActive(Home.IsHere && !GameVariable.FinishGame);
    }

    private void PutLeftOf(int x, int floor, string name)
    {
        var template = MetaPrefabPath.instance.GetTemplate(name);
        template?.Copy(RoomRoot, SceneGenDTO.PlaceOf(x, floor) + inset).GetComponent<SceneActiveCreateStuffBasic>()?.FirstTimeCreate();
    }
}
